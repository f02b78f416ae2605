/** Medicine and bandages, also for the home. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { bundle, INSIDE, looksOf, PAPER, steam, steel, tickMark } from './home-parts';

/** Green, because the red cross is an emblem protected by law. */
const cross = (x: number, y: number, s: number, c: string): Svg =>
  box(x - s / 2, y - s / 6, s, s / 3, c, 2) + box(x - s / 6, y - s / 2, s / 3, s, c, 2);

/**
 * `inside` lies between the glass and the label, so the label always stays readable. The cap
 * reaches down to y -74 and covers the upper edge of the glass at -76.
 */
const vial = ({ a, b }: Brush, inside: Svg): Svg =>
  path('M-30 -76h60q4 4 4 10v56q0 10 -10 10h-48q-10 0 -10 -10v-56q0 -6 4 -10Z', a.dark) +
  path('M-30 -76h42q4 4 4 10v56q0 10 -8 10h-32q-10 0 -10 -10v-56q0 -6 4 -10Z', a.base) +
  inside +
  box(-34, -54, 68, 34, PAPER) +
  cross(0, -37, 22, TONES.green.dark) +
  box(-34, -96, 68, 22, b.dark, 6) +
  box(-34, -96, 48, 17, b.light, 6);

/**
 * `left` is the number of pills still in the sheet, from 0 to 8. The sheet is drawn around its own
 * middle, then lifted by 42 and tilted as a whole.
 */
const blister = (left: number): Svg =>
  at(
    0,
    -42,
    box(-34, -40, 68, 82, steel.dark, 8) +
      box(-34, -42, 68, 80, steel.light, 8) +
      times(8, (i) => {
        // Two columns, four rows, filled from left to right and from the top. For `i` 5 this gives
        // x 15 and y 8: the right column, third row.
        const [x, y] = [-15 + (i % 2) * 30, -28 + Math.floor(i / 2) * 18];
        // Pills go from the end of the sheet: with 4 left, the two upper rows are full and the two
        // lower ones show torn foil. Each pill is two ovals, shifted by a unit or so to give it an
        // edge.
        return i < left
          ? oval(x, y + 1, 11, 7, TONES.pink.dark) + oval(x - 1, y - 1, 10, 6, TONES.pink.light)
          : oval(x, y, 11, 7, steel.base) + line(`M${x - 5} ${y - 2}l4 4 5 -4`, steel.deep, 2);
      }),
    1,
    -8,
  );

/**
 * `art` is painted behind the pot, so steam rises from behind the lid. Handle and spout also come
 * before the belly, which covers the places where they join.
 */
const herbPot = ({ a, b }: Brush, art: Svg): Svg =>
  art +
  line('M48 -52L92 -64', a.dark, 13) +
  line('M48 -55L90 -66', a.light, 4) +
  path('M-46 -56l-24 -16 6 -8 26 14Z', a.dark) +
  path('M-44 -72h88q14 30 6 54 -6 18 -50 18t-50 -18q-8 -24 6 -54Z', a.dark) +
  path('M-44 -72h66q10 30 4 54 -6 14 -30 16 -40 0 -46 -16 -8 -24 6 -54Z', a.base) +
  path('M-46 -74q4 -18 46 -18t46 18Z', b.base) +
  dot(0, -96, 8, b.dark) +
  path('M-30 -52q-10 18 -4 32l8 -2q-4 -16 4 -30Z', a.light);

/**
 * `top` is painted first and the box over it, so whatever reaches below y -66 is hidden, as the
 * lower ends of an open lid and its contents are.
 */
const chest = ({ a, b }: Brush, top: Svg): Svg =>
  top + box(-62, -66, 124, 66, a.dark, 12) + box(-62, -66, 104, 60, a.light, 12) + cross(-6, -32, 36, b.dark);

/**
 * The toes point to the right. `art` comes after the bands and the upper opening, so writing and
 * cracks lie on the plaster.
 */
const leg = (art: Svg): Svg =>
  path('M-26 -132H26V-44q22 2 44 14 12 8 10 30H-20q-10 -2 -10 -14Z', TONES.white.dark) +
  path('M-26 -132H12V-40q30 4 44 18 8 10 4 22H-20q-10 -2 -10 -14Z', '#ffffff') +
  line('M-26 -104q26 8 50 0M-26 -76q26 8 50 0M-26 -48q26 8 50 0', TONES.white.dark, 4) +
  oval(0, -132, 26, 7, TONES.cream.dark) +
  art;

export const MEDICINE = {
  medicineBottle: piece({
    w: 74,
    h: 98,
    stand: 'floor',
    tones: ['orange', 'white'],
    looks: {
      full: (q) => vial(q, ''),
      // The copy replaces only the ramp of the glass; the cap keeps its colour and the brush
      // passed in is not changed.
      empty: (q) => vial({ ...q, a: TONES.sand }, ''),
      // The inner shift moves the turning point from the bottle's foot to 40 above it, near the
      // middle. The outer call turns it by 84 and sets that point at y -36. As the bottle is 34
      // wide to each side, it then comes to rest almost on the floor, with its cap towards the
      // pills.
      spilt: (q) =>
        at(-30, -36, at(0, 40, vial(q, '')), 1, 84) +
        [
          [70, -5],
          [84, -12],
          [60, -14],
          [96, -4],
        ]
          .map(([x = 0, y = 0]) => oval(x - 10, y, 8, 5, TONES.pink.dark) + oval(x - 11, y - 2, 7, 4, TONES.pink.light))
          .join(''),
    },
  }),
  pills: piece({
    w: 84,
    h: 92,
    stand: 'floor',
    tones: ['pink', 'grey'],
    looks: { full: () => blister(8), half: () => blister(4), empty: () => blister(0) },
  }),
  herbPot: piece({
    w: 140,
    h: 106,
    stand: 'floor',
    tones: ['walnut', 'wood'],
    looks: {
      cold: (q) => herbPot(q, ''),
      // Steam goes in as `art`, behind the pot, but the fire is added after it and licks over the
      // belly.
      brewing: (q) =>
        herbPot(q, steam(0, -104, 1, TONES.lime.dark)) +
        glow(path('M-34 4q-8 -14 4 -24 2 10 8 10 0 -12 10 -20 0 12 8 16 4 -8 2 -14 14 12 8 22 8 -2 8 -12 10 12 2 22Z', '#ff8a2b')),
    },
  }),
  firstAid: piece({
    w: 130,
    h: 84,
    stand: 'floor',
    tones: ['white', 'green'],
    looks: {
      shut: (q) => chest(q, line('M-18 -68v-8q0 -4 4 -4h28q4 0 4 4v8', q.b.dark, 8)),
      open: (q) =>
        chest(
          q,
          path('M-58 -62l8 -36H50l8 36Z', q.a.dark) +
            path('M-48 -66l6 -24h84l6 24Z', q.a.deep) +
            at(-30, -74, prop('pill', 34)) +
            at(2, -78, prop('adhesive-bandage', 36)) +
            at(34, -74, prop('syringe', 36)),
        ),
      empty: (q) => chest(q, path('M-58 -62l8 -36H50l8 36Z', q.a.dark) + path('M-48 -66l6 -24h84l6 24Z', q.a.deep)),
    },
  }),
  bandage: piece({
    w: 110,
    h: 70,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      // The loose end starts at x 0 and the roll covers that start. The roll has radius 32 around
      // y -32, so it just touches the floor.
      rolled: ({ a }) =>
        path('M0 -6H52q4 0 4 -4v-12q0 -4 -4 -4H0Z', a.base) +
        dot(-8, -32, 32, a.deep) +
        dot(-10, -34, 30, '#ffffff') +
        dot(-10, -34, 19, a.dark) +
        dot(-10, -34, 16, '#ffffff') +
        dot(-10, -34, 6, a.deep),
      // The same curve twice: 20 wide, then 16 wide and 2 higher. The upper edges meet at 10 above
      // the dark line, so 4 units of shade remain, all of them below.
      unrolled: ({ a }) =>
        line('M-50 -10q30 -34 50 -14t22 -12', a.deep, 20) +
        line('M-50 -12q30 -34 50 -14t22 -12', '#ffffff', 16) +
        dot(34, -40, 20, a.deep) +
        dot(32, -42, 18, '#ffffff') +
        dot(32, -42, 7, a.deep),
    },
  }),
  plasterCast: piece({
    w: 110,
    h: 140,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      clean: () => leg(''),
      // The two strokes only 0.1 long are the eyes of a small face, and the curve under them is
      // its mouth.
      signed: () =>
        leg(
          at(-4, -92, prop('red-heart', 26)) +
            line('M-16 -62h8M0 -66q6 -8 12 0t10 -2', TONES.blue.base, 4) +
            line('M-14 -26v.1M2 -26v.1M-16 -18q10 8 20 0', TONES.green.dark, 4) +
            tickMark(44, -12, 12, TONES.red.base, 3),
        ),
      // The crack starts at the upper edge, y -132, and its steps add up to 94, so it ends at -38,
      // above the foot.
      cracked: () => leg(line('M-4 -132l12 24 -16 14 14 22 -10 18 16 16', steel.dark, 5)),
    },
  }),
  medicineCabinet: piece({
    w: 120,
    h: 130,
    stand: 'wall',
    tones: ['white', 'green'],
    looks: {
      // The closed door needs its own drawing. The other looks share one frame: the record gives
      // the contents, and the function draws cabinet and open door around them. Background and
      // clip use the same rectangle, x -52 to 52 and y -57 to 57, and must stay equal. The shelf
      // at y -8 is painted over the contents, so things above it should end there; the upper
      // bundle stands at -10. The door comes last, outside the clip, since it swings out beyond
      // the cabinet.
      shut: ({ a, b, w, h }) =>
        box(-w / 2, -h / 2, w, h, a.dark, 8) +
        box(-w / 2 + 6, -h / 2 + 6, w - 12, h - 16, a.light, 6) +
        cross(0, -8, 44, b.dark) +
        dot(w / 2 - 18, 34, 5, steel.dark),
      ...looksOf(
        {
          full:
            at(-30, -28, prop('pill', 32)) +
            at(4, -30, prop('lotion-bottle', 36)) +
            at(34, -28, prop('thermometer', 32)) +
            at(-20, 28, prop('adhesive-bandage', 36)) +
            at(24, 26, prop('syringe', 34)),
          empty: dot(20, 36, 3, steel.light),
          money: bundle(-22, 46, 48) + bundle(24, 46, 48) + bundle(0, -10, 48),
        },
        ({ a, w, h }, inside) =>
          box(-w / 2, -h / 2, w, h, a.dark, 8) +
          box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, INSIDE, 4) +
          clip(box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, '#fff'), inside) +
          box(-w / 2 + 8, -8, w - 16, 6, a.base) +
          path(`M${w / 2 - 4} ${-h / 2 + 4}l44 -10v${h + 8}l-44 -8Z`, a.light) +
          path(`M${w / 2 + 4} ${-h / 2 + 14}l28 -7v${h - 10}l-28 -5Z`, TONES.sky.light),
      ),
    },
  }),
  hotWaterBottle: piece({
    w: 92,
    h: 120,
    stand: 'floor',
    tones: ['red', 'white'],
    looks: {
      // The ribs are 15 apart, from y -70 to -25, and the heart is painted over them.
      plain: ({ a, b }) =>
        box(-12, -118, 24, 22, a.deep, 5) +
        path('M-16 -98h32q4 12 22 14 8 4 8 16v52q0 16 -16 16h-60q-16 0 -16 -16v-52q0 -12 8 -16 18 -2 22 -14Z', a.dark) +
        path('M-16 -98h22q4 12 20 14 6 4 6 16v52q0 14 -12 14h-50q-16 0 -16 -14v-52q0 -12 8 -16 18 -2 22 -14Z', a.base) +
        times(4, (i) => box(-32, -70 + i * 15, 52, 6, a.light, 3, 'opacity=".6"')) +
        path('M-6 -26Q-28 -42 -18 -54 -10 -60 -6 -50 -2 -60 6 -54 16 -42 -6 -26Z', b.light),
    },
  }),
} as const;
