/** Doors stand in the wall. Each can be closed, open or broken. */
import { glow } from '../light';
import { mix, ROLE, TONES } from '../palette';
import { type Brush, type Draw, piece } from '../piece';
import { at, box, dot, flip, line, path, type Svg, times } from '../svg';
import { lettering, write } from '../text';
import { steel } from './shared';

/**
 * Draws doorways as SVG text, with x = 0 in the middle of the doorway, y = 0 at the floor and
 * negative y upwards. Where the next room can be seen, the dark opening is painted first, then the
 * frame, then the leaves, because later art covers earlier art. Door leaves are drawn from their
 * own edge at x = 0 and moved to a jamb with at, which lets single and double doors share them.
 * The lift puts a lit cabin between its wall and its leaves instead.
 */
const white = TONES.white;

/** The frame, and the dark of the next room inside it. */
const opening = ({ w, h }: Brush, frame: Svg = ''): Svg =>
  box(-w / 2, -h, w, h, ROLE.inside, 6) +
  path(`M${-w / 2} 0L${-w / 2 + 34} -40H${w / 2 - 34}L${w / 2} 0Z`, TONES.ink.base) +
  box(-w / 2 + 34, -h + 24, w - 68, h - 64, TONES.ink.dark) +
  frame;

/**
 * The first path goes round the outside and back along the inside, so the doorway itself stays
 * unfilled and whatever was painted before shows through. It reaches 20 beyond the door on both
 * sides and above.
 */
const frame = ({ w, h }: Brush, c = white): Svg =>
  path(`M${-w / 2 - 20} 0V${-h - 6}q0 -14 14 -14H${w / 2 + 6}q14 0 14 14V0H${w / 2}V${-h}H${-w / 2}V0Z`, c.light) +
  path(`M${w / 2 + 12} 0V${-h - 12}q8 2 8 10V0Z`, c.dark) +
  box(-w / 2, -h, w, 8, ROLE.shade, 0, 'opacity=".25"');

/** A wooden leaf with sunk panels, drawn from its left edge. */
const leaf = ({ a, h }: Brush, w: number): Svg => {
  // The lighter box starts 6 lower but is just 8 shorter, so 6 of the dark shows above and 2
  // below, which makes the panel look sunk.
  const panel = (y: number, ph: number): Svg => box(20, y, w - 40, ph, a.dark, 10) + box(24, y + 6, w - 48, ph - 8, mix(a.base, a.light, 0.35), 8);
  return box(0, -h, w, h, a.base, 4) + box(0, -h, 8, h, a.light, 4, 'opacity=".6"') + panel(-h + 24, h * 0.42) + panel(-h * 0.5, h * 0.42);
};
const knob = (x: number, y: number): Svg =>
  box(x - 8, y - 22, 16, 44, TONES.yellow.dark, 8) + dot(x, y, 12, TONES.yellow.base) + dot(x - 3, y - 3, 4, TONES.yellow.light);

/** A leaf swung open towards the viewer, hinged at x = 0 and reaching to the left. */
const swung = ({ a, h }: Brush, reach: number): Svg => {
  const [top, low] = [-h - 16, 26];
  const inset = (x1: number, x2: number, y1: number, y2: number): string => {
    // Maps a point of the flat leaf to the swung one: x runs from 0 at the hinge to 1 at the free
    // edge, y from 0 at the top to 1 at the bottom. The free edge is taller, which gives the
    // perspective. With h 430 and reach 98, the corner 1, 0 lands at -98, -446 and the corner 1, 1
    // at -98, 26.
    const edge = (x: number, y: number): string => `${-x * reach} ${(-h + (top + h) * x) * (1 - y) + low * x * y}`;
    return `M${edge(x1, y1)}L${edge(x2, y1)}L${edge(x2, y2)}L${edge(x1, y2)}Z`;
  };
  return (
    path(inset(0, 1, 0, 1), a.dark) +
    path(inset(0.2, 0.82, 0.07, 0.46), a.deep, 'opacity=".45"') +
    path(inset(0.2, 0.82, 0.54, 0.92), a.deep, 'opacity=".45"') +
    path(`M${-reach} ${top}h-8V${low}h8Z`, a.light)
  );
};

const single = {
  closed: (b) => frame(b) + at(-b.w / 2, 0, leaf(b, b.w)) + knob(b.w / 2 - 26, -b.h * 0.47),
  open: (b) => opening(b) + frame(b) + at(-b.w / 2, 0, swung(b, b.w * 0.5)),
  // The hole in the leaf is painted, not cut out. It uses ROLE.inside, the same tone as the
  // opening behind, and so looks like a view through the door.
  broken: (b) =>
    opening(b) +
    frame(b) +
    at(
      -b.w / 2 + 4,
      6,
      leaf(b, b.w - 8) +
        path(`M${b.w * 0.3} ${-b.h * 0.72}l30 22 34 -26 -4 40 34 22 -36 14 4 42 -32 -20 -30 28 -2 -42 -36 -14 34 -20Z`, ROLE.inside) +
        line(`M${b.w * 0.62} ${-b.h * 0.5}l20 40 -16 36 22 40`, b.a.deep, 5),
      1,
      4,
    ) +
    box(-b.w / 2 - 4, -b.h + 40, 18, 34, steel.dark, 4),
} satisfies Record<string, Draw>;

/**
 * The two times calls inside line yield bare path commands, which join into one path, so a single
 * stroke draws the whole grid.
 */
const lattice = ({ a, b, h }: Brush, w: number): Svg =>
  box(0, -h, w, h, a.base, 4) +
  box(12, -h + 14, w - 24, h * 0.58, TONES.cream.light, 4) +
  line(
    times((w - 24) / 26 - 0.5, (i) => `M${38 + i * 26} ${-h + 14}v${h * 0.58}`) + times((h * 0.58) / 34, (i) => `M12 ${-h + 42 + i * 34}H${w - 12}`),
    a.dark,
    5,
  ) +
  box(12, -h * 0.36, w - 24, h * 0.29, a.dark, 6) +
  line(`M${w * 0.28} ${-h * 0.215}q${w * 0.11} -30 ${w * 0.22} 0t${w * 0.22} 0`, b.base, 6) +
  box(6, -7, w - 12, 7, a.deep);

const rivets = (w: number, h: number): Svg => times(2, (i) => times(h / 70, (j) => dot(i ? w - 16 : 16, -h + 26 + j * 70, 5, steel.light)));

const ironLeaf = ({ a, h }: Brush, w: number): Svg =>
  box(0, -h, w, h, a.dark, 6) +
  box(8, -h + 8, w - 16, h - 16, a.base, 6) +
  rivets(w, h) +
  box(8, -h * 0.62, w - 16, 22, a.dark) +
  box(8, -h * 0.26, w - 16, 22, a.dark) +
  box(w / 2 - 42, -h + 44, 84, 66, a.deep, 8) +
  times(3, (i) => box(w / 2 - 26 + i * 22, -h + 44, 8, 66, a.light));
const wheel = (x: number, y: number): Svg =>
  dot(x, y, 26, steel.deep) + line(`M${x - 24} ${y}h48M${x} ${y - 24}v48`, steel.light, 7) + dot(x, y, 9, TONES.red.base);

/**
 * The wall is solid behind the doorway, so the cabin and the leaves have to be added after it.
 */
const liftWall = (b: Brush, floorNo: string): Svg =>
  box(-b.w / 2 - 30, -b.h - 74, b.w + 60, b.h + 74, steel.light, 12) +
  box(-b.w / 2 - 30, -b.h - 74, 10, b.h + 74, white.base, 5) +
  box(-44, -b.h - 62, 88, 46, TONES.ink.deep, 10) +
  write(0, -b.h - 39, floorNo, { size: 32, fill: TONES.orange.base }) +
  box(b.w / 2 + 42, -b.h * 0.52, 34, 66, steel.light, 8) +
  path(`M${b.w / 2 + 50} ${-b.h * 0.52 + 26}l9 -14 9 14Z`, TONES.orange.base) +
  path(`M${b.w / 2 + 50} ${-b.h * 0.52 + 40}l9 14 9 -14Z`, steel.dark);
const liftLeaf = (x: number, w: number, h: number): Svg =>
  box(x, -h, w, h, steel.base) +
  path(`M${x + w * 0.2} ${-h}h${w * 0.24}L${x + w * 0.3} 0H${x}V${-h * 0.5}Z`, steel.light, 'opacity=".5"') +
  box(x, -h, 3, h, steel.dark) +
  box(x + w - 3, -h, 3, h, steel.dark);
/** The cabin has its own light, day and night. */
const cabin = ({ w, h }: Brush): Svg =>
  glow(
    box(-w / 2, -h, w, h, TONES.sand.dark) +
      box(-w / 2 + 32, -h + 26, w - 64, h - 70, TONES.sand.light) +
      path(`M${-w / 2} 0l32 -44H${w / 2 - 32}L${w / 2} 0Z`, TONES.walnut.base) +
      box(-w / 2 + 40, -h * 0.42, w - 80, 9, steel.dark, 4) +
      box(-30, -h + 8, 60, 10, '#ffffff', 5),
  );

/**
 * The set of looks differs by door: palaceDoor has closed and open, and lift has stuck where
 * others have broken. Code that picks a look by name has to allow for that.
 */
export const DOORS = {
  door: piece({ w: 196, h: 430, stand: 'door', tones: ['wood', 'yellow'], looks: single }),
  doubleDoor: piece({
    w: 300,
    h: 440,
    stand: 'door',
    tones: ['walnut', 'yellow'],
    looks: {
      closed: (b) =>
        frame(b) +
        at(-b.w / 2, 0, leaf(b, b.w / 2)) +
        at(0, 0, leaf(b, b.w / 2)) +
        box(-2, -b.h, 4, b.h, b.a.deep) +
        knob(-22, -b.h * 0.47) +
        knob(22, -b.h * 0.47),
      // The right leaf is the left one flipped, so it reaches to the right from its hinge at w /
      // 2.
      open: (b) => opening(b) + frame(b) + at(-b.w / 2, 0, swung(b, b.w * 0.28)) + at(b.w / 2, 0, flip(swung(b, b.w * 0.28))),
      broken: (b) =>
        opening(b) +
        frame(b) +
        at(-b.w / 2, 4, leaf(b, b.w / 2 - 6), 1, -3) +
        at(16, 10, leaf(b, b.w / 2 - 10) + line(`M40 ${-b.h * 0.8}l30 50 -24 40 34 60`, b.a.deep, 6), 1, 6),
    },
  }),
  palaceDoor: piece({
    w: 300,
    h: 460,
    stand: 'door',
    tones: ['red', 'yellow'],
    looks: {
      // The ring handle ends 0.1 away from its start because SVG leaves out an arc whose two ends
      // are the same point. The arc runs clockwise from the top, so the ring hangs below the given
      // height.
      closed: (b) =>
        frame(b, b.a) +
        at(-b.w / 2, 0, lattice(b, b.w / 2)) +
        at(0, 0, lattice(b, b.w / 2)) +
        box(-2, -b.h, 4, b.h, b.a.deep) +
        times(2, (i) => line(`M${i ? 18 : -18} ${-b.h * 0.42}a12 12 0 1 1 -.1 0`, b.b.base, 6)),
      // The reach is 0.28 of w for each of two leaves, against 0.5 for a single door. At w 300
      // that is 84.
      open: (b) => opening(b) + frame(b, b.a) + at(-b.w / 2, 0, swung(b, b.w * 0.28)) + at(b.w / 2, 0, flip(swung(b, b.w * 0.28))),
    },
  }),
  ironDoor: piece({
    w: 210,
    h: 430,
    stand: 'door',
    tones: ['grey', 'red'],
    looks: {
      closed: (b) => frame(b, steel) + at(-b.w / 2, 0, ironLeaf(b, b.w)) + wheel(b.w / 2 - 48, -b.h * 0.44),
      open: (b) => opening(b) + frame(b, steel) + at(-b.w / 2, 0, swung(b, b.w * 0.5)),
      // The notch starts at b.w - 6, the right edge of the narrowed leaf, so both numbers must
      // change together.
      broken: (b) =>
        opening(b) +
        frame(b, steel) +
        at(
          -b.w / 2 + 2,
          8,
          ironLeaf(b, b.w - 6) +
            path(`M${b.w - 6} ${-b.h * 0.6}l-50 22 -16 40 24 34 42 16Z`, ROLE.inside) +
            line(`M${b.w - 60} ${-b.h * 0.54}l-26 -20M${b.w - 70} ${-b.h * 0.45}l-34 2`, b.a.deep, 5),
          1,
          5,
        ),
    },
  }),
  lift: piece({
    w: 230,
    h: 400,
    stand: 'door',
    tones: ['grey', 'sand'],
    looks: {
      // The two leaves meet at x = 0 and cover the doorway, so no cabin is drawn.
      closed: (b) => liftWall(b, lettering('3')) + liftLeaf(-b.w / 2, b.w / 2, b.h) + liftLeaf(0, b.w / 2, b.h),
      open: (b) => liftWall(b, lettering('1')) + cabin(b) + liftLeaf(-b.w / 2, 14, b.h) + liftLeaf(b.w / 2 - 14, 14, b.h),
      // Each leaf covers 0.36 of the width, which leaves 0.28 of it open in the middle, about 64
      // at w 230.
      stuck: (b) => liftWall(b, lettering('??')) + cabin(b) + liftLeaf(-b.w / 2, b.w * 0.36, b.h) + liftLeaf(b.w / 2 - b.w * 0.36, b.w * 0.36, b.h),
    },
  }),
} as const;
