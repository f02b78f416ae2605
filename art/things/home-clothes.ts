/** Clothes off the body. Worn ones belong to the figures. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { ink, looksOf, note, steam, steel, twinkle } from './home-parts';

/** Hangs from its hook at (0, 0). */
const hanger = ({ b }: Brush, garment: Svg): Svg =>
  line('M0 22V14q10 -2 8 -10t-14 -4', steel.dark, 4.5) + line('M0 20L-52 44H52Z', b.base, 7) + garment;

/**
 * The light shape has the left sleeve but not the right, and stops 8 short of the right side, so
 * the dark one remains there as shade. The collar lies at y 20, where the bar of the hanger has
 * its peak. Extra parts are painted last, over both.
 */
const shirt = (c: Ramp, more: Svg): Svg =>
  path('M-14 20h28l42 20 20 46 -22 10 -8 -18v62h-92v-62l-8 18 -22 -10 20 -46Z', c.dark) +
  path('M-14 20h28l24 12v108h-84v-62l-8 18 -22 -10 20 -46Z', c.base) +
  more;

/**
 * These drawings are finished strings, made once when the module loads and coloured with fixed
 * tones; the tones of the hanger reach just its bar. They use the hanger's coordinates, with y
 * growing downwards from the hook. Trousers have no shoulders, so their waistband lies at 38 to
 * 49, across the lower bar at 44.
 */
const GARMENTS = {
  shirt: shirt(TONES.sky, path('M-14 20L0 42L14 20L20 26L0 56L-20 26Z', '#ffffff') + times(3, (i) => dot(0, 70 + i * 22, 3.4, '#ffffff'))),
  suit: shirt(
    ink,
    path('M-12 20h24L0 78Z', '#ffffff') +
      path('M-4 28h8l5 32 -9 14 -9 -14Z', TONES.red.base) +
      path('M-14 20L-2 84L-26 46ZM14 20L2 84L26 46Z', ink.light) +
      dot(-2, 100, 3.4, TONES.yellow.base) +
      box(-36, 104, 20, 5, ink.deep, 2),
  ),
  dress:
    path('M-18 24l8 -4q10 12 20 0l8 4 6 44 34 86q-58 18 -116 0l34 -86Z', TONES.pink.dark) +
    path('M-18 24l8 -4q8 10 14 4l6 44 20 92q-50 4 -88 -6l34 -86Z', TONES.pink.base) +
    box(-25, 64, 50, 11, TONES.red.base, 4) +
    dot(-18, 110, 5, '#ffffff') +
    dot(8, 126, 5, '#ffffff') +
    dot(-32, 136, 5, '#ffffff') +
    dot(30, 140, 5, '#ffffff'),
  coat: shirt(
    TONES.wood,
    path('M-16 20h32L0 50Z', TONES.cream.light) +
      path('M-54 128h92v42H-50Z', TONES.wood.base) +
      path('M38 128h8l4 42H38Z', TONES.wood.dark) +
      line('M0 50V168', TONES.wood.deep, 3.5) +
      times(3, (i) => dot(-10, 74 + i * 26, 4, TONES.walnut.dark)) +
      box(-50, 96, 98, 9, TONES.walnut.base),
  ),
  trousers:
    path('M-34 42h68l10 118h-34L0 72l-10 88h-34Z', TONES.blue.dark) +
    path('M-34 42h40L0 72l-10 88h-34Z', TONES.blue.base) +
    box(-36, 38, 72, 11, TONES.blue.deep, 3) +
    dot(0, 44, 3, TONES.yellow.base),
  qipao:
    path('M-16 22q16 10 32 0l30 20 -8 18 -16 -6 8 44 -6 62h-48l-6 -62 8 -44 -16 6 -8 -18Z', TONES.red.dark) +
    path('M-16 22q10 6 20 4l6 40 6 94h-40l-6 -62 8 -44 -16 6 -8 -18Z', TONES.red.base) +
    line('M-2 26q24 8 24 30', TONES.yellow.base, 4.5) +
    at(-6, 96, prop('cherry-blossom', 34)),
};

/**
 * The art is painted last, over the cuff and stripes, so marks and toes sit on the wool. Anything
 * that should stick out of the top has to be painted before this call.
 */
const socks = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-16 -96H20v50l34 20q14 12 4 22 -8 6 -22 2L-6 -18q-10 -6 -10 -18Z', a.dark) +
  path('M-16 -96H10v50l32 24q8 10 2 18 -8 4 -16 0L-6 -18q-10 -6 -10 -18Z', a.base) +
  box(-18, -98, 40, 14, b.light, 5) +
  line('M-15 -70H18', b.light, 7) +
  path('M36 -24q10 8 6 20 12 2 18 -6 6 -10 -6 -18Z', b.dark) +
  art;

/** From above, its toes towards us. */
const slipper = ({ a, b }: Brush): Svg =>
  path('M-20 -62q0 -18 20 -18t20 18l4 40q0 22 -24 22t-24 -22Z', a.deep) +
  path('M-19 -64q0 -16 19 -16t19 16l3 34h-44Z', a.light) +
  path('M-24 -38q24 -16 48 0v16q0 20 -24 20t-24 -20Z', a.dark) +
  path('M-24 -38q24 -16 38 -4 4 32 -14 38 -24 0 -24 -18Z', a.base) +
  dot(0, -30, 9, b.light) +
  dot(-3, -32, 4, '#ffffff');

/**
 * The sole and heel come last in a fixed ink tone, so they stay dark for whatever colour the
 * leather has and give the shoe a straight lower edge.
 */
const shoe = ({ a }: Brush): Svg =>
  path('M-34 -44q14 6 26 -2 4 22 34 26 18 4 18 18h-78Z', a.dark) +
  path('M-34 -44q14 6 26 -2 4 20 26 26 10 4 14 14h-66Z', a.base) +
  line('M-8 -34l12 -5M-2 -27l12 -5', '#ffffff', 3.5) +
  box(-36, -5, 82, 6, ink.deep, 3) +
  box(-36, -8, 22, 9, ink.deep, 2);

/**
 * The garments are spread in after the bare look, so a garment with that same name would replace
 * it. The bare look passes an empty string to hanger, which adds nothing.
 */
export const CLOTHES = {
  hanger: piece({ w: 120, h: 170, stand: 'ceiling', tones: ['sky', 'wood'], looks: { bare: (q) => hanger(q, ''), ...looksOf(GARMENTS, hanger) } }),
  clothesPile: piece({
    w: 140,
    h: 90,
    stand: 'floor',
    tones: ['violet', 'coral'],
    looks: {
      // The first colour is the bottom piece. Each next one lies 19 higher but is 21 high, so
      // neighbours overlap by 2 and no gap shows. Odd ones are pushed 4 to the right, which makes
      // the pile look stacked by hand.
      folded: ({ a, b }) =>
        [b, TONES.yellow, a, TONES.mint]
          .map(
            (c, i) =>
              box(-58 + (i % 2) * 4, -21 - i * 19, 112, 21, c.dark, 8) +
              box(-58 + (i % 2) * 4, -21 - i * 19, 112, 14, c.base, 7) +
              line(`M${-46 + (i % 2) * 4} ${-14 - i * 19}h40`, c.light, 4),
          )
          .join(''),
      heaped: ({ a, b }) =>
        path('M-66 -2q-8 -30 22 -30 2 -28 32 -26 20 -24 44 -2 28 0 24 28 20 6 10 30Z', a.base) +
        path('M-66 -2q0 -24 32 -18 24 -16 38 18Z', b.base) +
        path('M2 -2q0 -28 30 -26 30 0 34 26Z', TONES.yellow.base) +
        path('M-14 -60q14 -16 30 -8l-6 26q-20 4 -24 -18Z', TONES.mint.base) +
        line('M-48 -14q12 -4 22 4M24 -16q14 -4 24 4M-30 -40q10 -6 18 0', '#ffffff', 4, 'opacity=".7"'),
    },
  }),
  sock: piece({
    w: 90,
    h: 100,
    stand: 'floor',
    tones: ['green', 'yellow'],
    looks: {
      clean: (q) => socks(q, ''),
      // The larger dot is a toe showing through the tip of the sock, and the small white one its
      // shine.
      holed: (q) => socks(q, dot(46, -12, 9, TONES.coral.light) + dot(44, -14, 3, '#ffffff')),
      // The steam is painted behind the sock and the fly in front, while the stains are half
      // transparent, so the wool shows through them.
      smelly: (q) =>
        steam(10, -106, 1, TONES.lime.dark) +
        socks(q, dot(12, -30, 6, TONES.walnut.base, 'opacity=".6"') + dot(-6, -56, 5, TONES.walnut.base, 'opacity=".6"')) +
        at(-46, -84, prop('fly', 22, -40)),
      // The notes come before the sock, so the cuff at y -98 covers their lower parts.
      money: (q) => note(-6, -100, 50, 70) + note(10, -100, 50, 100) + socks(q, ''),
    },
  }),
  slippers: piece({
    w: 130,
    h: 84,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: {
      // Turns of -4 and 4 spread the toes or heels evenly, so the two slippers mirror each other
      // in position.
      pair: (q) => at(-28, 0, slipper(q), 1, -4) + at(28, 0, slipper(q), 1, 4),
      one: (q) => slipper(q),
      // The strokes stay outside the turned group, so they remain level and lie on the side the
      // slipper came from.
      thrown: (q) => at(14, -10, slipper(q), 1, -40) + line('M-62 -18h-22M-70 -40h-24M-66 -62h-18', steel.base, 6),
    },
  }),
  leatherShoes: piece({
    w: 150,
    h: 60,
    stand: 'floor',
    tones: ['walnut', 'white'],
    looks: {
      // The left shoe is painted first and 4 higher, which sets it slightly behind the right one.
      polished: (q) => at(-34, -4, shoe(q)) + at(34, 0, shoe(q)) + twinkle(60, -30, 11),
      // The mud is painted after both shoes, so it covers their soles.
      muddy: (q) =>
        at(-34, -4, shoe(q)) +
        at(34, 0, shoe(q)) +
        path('M-72 0q10 -16 30 -10 30 -8 50 0 30 -10 50 0 14 4 18 10Z', TONES.sand.deep) +
        dot(-10, -22, 5, TONES.sand.deep) +
        dot(48, -24, 5, TONES.sand.deep),
      // The order matters: each note comes directly before its own shoe, which then hides the
      // lower part. With both shoes painted first, the notes would lie over them.
      money: (q) => note(-46, -48, 42, 80) + at(-34, -4, shoe(q)) + note(22, -46, 42, 100) + at(34, 0, shoe(q)),
    },
  }),
  jewelBox: piece({
    w: 120,
    h: 92,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: {
      shut: ({ a, b }) =>
        path('M-52 -44q0 -26 52 -26t52 26Z', a.light) +
        path('M14 -69q36 4 38 25H24Z', a.base) +
        box(-54, -46, 108, 46, a.dark, 8) +
        box(-54, -46, 108, 38, a.base, 8) +
        box(-54, -46, 108, 6, b.base, 2) +
        box(-10, -50, 20, 20, b.dark, 5) +
        dot(0, -40, 4, a.deep),
      // The string of pearls sags: the distance from the middle one, i 4, lifts the others by 2
      // per step, so the ends are at y -56 and the middle at -48. Lid and jewels come before the
      // box, whose front edge at -42 then covers what reaches below it.
      full: ({ a, b }) =>
        path('M-50 -42l6 -46h88l6 46Z', a.dark) +
        path('M-42 -46l4 -34h76l4 34Z', TONES.red.dark) +
        times(9, (i) => dot(-34 + i * 8.5, -48 - Math.abs(4 - i) * 2, 5, '#ffffff')) +
        at(-20, -58, prop('ring', 30)) +
        at(18, -58, prop('gem-stone', 30)) +
        box(-54, -42, 108, 42, a.dark, 8) +
        box(-54, -42, 108, 34, a.base, 8) +
        box(-54, -42, 108, 6, b.base, 2),
      // Lid and box use the same shapes as in the full look, so the box keeps its outline when the
      // jewels are gone.
      empty: ({ a, b }) =>
        path('M-50 -42l6 -46h88l6 46Z', a.dark) +
        path('M-42 -46l4 -34h76l4 34Z', TONES.red.dark) +
        box(-54, -42, 108, 42, a.dark, 8) +
        box(-54, -42, 108, 34, a.base, 8) +
        box(-54, -42, 108, 6, b.base, 2),
    },
  }),
  pearls: piece({
    w: 100,
    h: 84,
    stand: 'floor',
    tones: ['white', 'yellow'],
    looks: {
      // The pendant follows the pearls. The lowest pearl has its centre at y -14, so the pendant
      // at -6 overlaps it and seems to hang from it.
      whole: ({ a, b }) =>
        times(15, (i) => {
          // Fifteen pearls have 14 gaps, hence i / 14, which runs from 0 to 1. The angle goes from
          // 0.05 to 0.95 of a half turn, so the string stays open at the top.
          const t = Math.PI * (0.05 + (i / 14) * 0.9);
          // The minus before the cosine makes the row run from left to right. Pearl 0 lies near
          // (-43, -68) and pearl 7, at a quarter turn, at (0, -14). The white dot sits 1.5 up and
          // left of each centre as a highlight.
          return dot(-Math.cos(t) * 44, -78 + Math.sin(t) * 64, 7.4, a.dark) + dot(-Math.cos(t) * 44 - 1.5, -79.5 + Math.sin(t) * 64, 5, '#ffffff');
        }) +
        dot(0, -6, 9, b.dark) +
        dot(-1, -8, 6, b.light),
      // The rows are x and y of loose pearls, with the same radii and highlight offset as the
      // whole string, so both looks match. The broken thread is painted last.
      scattered: ({ a }) =>
        [
          [-44, -6],
          [-30, -22],
          [-14, -4],
          [2, -30],
          [12, -8],
          [30, -18],
          [44, -4],
          [-2, -14],
          [22, -36],
        ]
          .map(([x = 0, y = 0]) => dot(x, y, 7.4, a.dark) + dot(x - 1.5, y - 1.5, 5, '#ffffff'))
          .join('') + line('M-40 -34q20 -20 40 -8', steel.base, 2.5),
    },
  }),
} as const;
