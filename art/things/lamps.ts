/** Lamps. `lamp` tells a place where their light falls. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, type Draw, piece } from '../piece';
import { box, dot, line, oval, path, type Svg, shadow, times } from '../svg';

/**
 * A fixed grey for the pendant's unlit bulb and the sconce's unlit wick, so these keep their
 * colour whatever tones a lamp is given.
 */
const metal = TONES.grey;

/** The two looks of every lamp, from one drawing. */
const onOff = (draw: (b: Brush, on: boolean) => Svg): { on: Draw; off: Draw } => ({ on: (b) => draw(b, true), off: (b) => draw(b, false) });

/** Rings of light around a bulb: flat steps instead of a blur. */
const halo = (y: number, r: number, colour = TONES.yellow.light): Svg =>
  glow(dot(0, y, r, colour, 'opacity=".14"') + dot(0, y, r * 0.66, colour, 'opacity=".2"'));
/**
 * The point x, y is the foot of the flame, and `s` scales its shape but not its position. The tip
 * lies 40 * s above the foot: a chandelier candle at 0.9 burns 36 high, the sconce at 1.2 burns
 * 48.
 */
const flame = (x: number, y: number, s = 1): Svg =>
  glow(
    path(`M${x} ${y - 40 * s}q${22 * s} ${26 * s} 0 ${40 * s}q${-22 * s} ${-14 * s} 0 ${-40 * s}Z`, TONES.yellow.dark) +
      path(`M${x} ${y - 24 * s}q${11 * s} ${14 * s} 0 ${22 * s}q${-11 * s} ${-8 * s} 0 ${-22 * s}Z`, TONES.sand.light),
  );

/**
 * The names in `lamp.on` must match keys in `looks`; the bulb's `broken` look is left out of its
 * list. `lamp.y` is a plain number that does not follow h: the street lamp's -390 is the middle of
 * its glass at h 430, so a new height needs a new `lamp.y`. The ceiling lamps also give the x of
 * their cords, two for the tube and one at 0 for the others.
 */
export const LAMPS = {
  pendant: piece({
    w: 130,
    h: 90,
    stand: 'ceiling',
    cords: [0],
    tones: ['teal', 'yellow'],
    lamp: { y: 84, r: 330, on: ['on'], cone: true },
    looks: onOff(({ a }, on) => {
      // The steps are relative: from 28 wide at the top, 26 is added twice on both sides, giving a
      // rim 132 wide at y 76. The highlight path below repeats the left edge, so the two change
      // together.
      const shade = 'M-14 0h28q4 20 26 34t26 42q-66 14 -132 0q4 -28 26 -42t26 -34Z';
      // The bulb goes in before the shade, which covers its upper part and leaves the bottom
      // showing under the rim. The halo comes first so that it stays behind both.
      return (
        (on ? halo(76, 96) : '') +
        (on ? glow(dot(0, 76, 20, TONES.cream.light)) : dot(0, 74, 18, metal.light)) +
        path(shade, a.base) +
        path('M-14 0h12q-4 26 -22 40t-22 40l-20 -4q4 -28 26 -42t26 -34Z', a.light, 'opacity=".7"') +
        box(-12, -8, 24, 14, a.deep, 5)
      );
    }),
  }),
  bulb: piece({
    w: 44,
    h: 62,
    stand: 'ceiling',
    cords: [0],
    tones: ['grey', 'yellow'],
    lamp: { y: 40, r: 300, on: ['on'] },
    looks: {
      ...onOff(
        ({ a }, on) =>
          (on ? halo(36, 80) : '') +
          box(-10, -6, 20, 22, a.deep, 5) +
          (on ? glow(dot(0, 36, 22, TONES.cream.light)) : dot(0, 36, 22, a.light) + line('M-8 38l4 -8 4 8 4 -8 4 8', a.dark, 3)),
      ),
      // A third look added beside the two from `onOff`. It keeps the same cap as those, and the
      // jagged glass starts at y 16, exactly where the cap ends.
      broken: ({ a }: Brush) => box(-10, -6, 20, 22, a.deep, 5) + path('M-13 16h26l8 14 -10 -2 -4 12 -8 -10 -8 8 -2 -10 -10 2Z', a.light),
    },
  }),
  chandelier: piece({
    w: 260,
    h: 170,
    stand: 'ceiling',
    cords: [0],
    tones: ['yellow', 'white'],
    lamp: { y: 90, r: 420, on: ['on'] },
    looks: onOff(({ a, b }, on) => {
      const candle = (x: number): Svg => {
        // These heights fit the ends of the arms drawn below. The outer arms end at x ±108, y 84,
        // and the inner ones at x ±54, y 98; a dish runs from y - 4 to y + 6, so 80 and 94 each
        // put it over its arm's end. The limit of 60 just tells outer from inner.
        const y = Math.abs(x) > 60 ? 80 : 94;
        return (
          box(x - 16, y - 4, 32, 10, a.dark, 5) +
          box(x - 7, y - 34, 14, 32, b.light, 4) +
          (on ? flame(x, y - 32, 0.9) : '') +
          path(`M${x - 5} ${y + 8}h10l-5 20Z`, b.dark)
        );
      };
      // The candles come last so that their dishes cover the ends of the arms. The four x values
      // must stay the same as the arm ends in the line path.
      return (
        (on ? halo(70, 150) : '') +
        box(-7, -10, 14, 120, a.dark, 6) +
        dot(0, 24, 16, a.base) +
        line('M0 104q-60 26 -108 -20M0 104q60 26 108 -20M0 112q-30 14 -54 -14M0 112q30 14 54 -14', a.base, 9) +
        dot(0, 118, 18, a.base) +
        path('M-8 136h16l-8 22Z', b.dark) +
        [-108, -54, 54, 108].map(candle).join('')
      );
    }),
  }),
  tube: piece({
    w: 240,
    h: 30,
    stand: 'ceiling',
    cords: [-72, 72],
    tones: ['white', 'grey'],
    lamp: { y: 24, r: 400, on: ['on'], cone: true },
    looks: onOff(
      ({ w, a, b }, on) =>
        (on ? glow(box(-w / 2 - 20, -10, w + 40, 60, TONES.sky.light, 30, 'opacity=".25"')) : '') +
        box(-w / 2, -4, w, 18, b.light, 6) +
        (on ? glow(box(-w / 2 + 12, 10, w - 24, 14, TONES.white.light, 7)) : box(-w / 2 + 12, 10, w - 24, 14, a.dark, 7)),
    ),
  }),
  floorLamp: piece({
    w: 130,
    h: 360,
    stand: 'floor',
    tones: ['orange', 'walnut'],
    lamp: { y: -300, r: 230, on: ['on'] },
    looks: onOff(({ a, b, h }, on) => {
      // Kept as a string because a lit lamp paints it twice: first in the lamp's own tone, then in
      // yellow at 55% opacity. The lit shade therefore still shows which tone it has.
      const shade = `M-34 ${-h}h68l28 84q-62 12 -124 0Z`;
      // The pole starts at -h + 60, inside the shade that ends at -h + 84, and the shade painted
      // later hides its top.
      return (
        shadow(110) +
        (on ? halo(-h + 50, 110) : '') +
        box(-5, -h + 60, 10, h - 66, b.base, 4) +
        path('M-44 0q4 -16 44 -16t44 16Z', b.dark) +
        path(shade, a.base) +
        (on ? glow(path(shade, TONES.yellow.light, 'opacity=".55"')) : '') +
        path(`M-34 ${-h}h18l-22 88 -24 -4Z`, a.light, 'opacity=".7"')
      );
    }),
  }),
  sconce: piece({
    w: 60,
    h: 130,
    stand: 'wall',
    tones: ['yellow', 'white'],
    lamp: { y: -40, r: 210, on: ['on'] },
    looks: onOff(
      ({ a, b }, on) =>
        (on ? halo(-50, 74) : '') +
        box(-15, -8, 30, 70, a.dark, 15) +
        box(-15, -8, 12, 70, a.base, 6) +
        dot(0, 66, 7, a.dark) +
        line('M0 34V14', a.light, 9) +
        path('M-26 -6h52q-2 24 -26 24t-26 -24Z', a.base) +
        path('M-26 -6h20q0 18 8 23q-26 2 -28 -23Z', a.light) +
        box(-9, -36, 18, 32, b.light, 4) +
        box(3, -36, 6, 32, b.dark, 3) +
        (on ? flame(0, -34, 1.2) : line('M0 -36v-8', metal.deep, 4)),
    ),
  }),
  lantern: piece({
    w: 120,
    h: 180,
    stand: 'ceiling',
    cords: [0],
    tones: ['red', 'yellow'],
    lamp: { y: 70, r: 260, on: ['on'] },
    looks: onOff(
      ({ a, b }, on) =>
        (on ? halo(66, 110, TONES.orange.light) : '') +
        oval(0, 66, 60, 52, a.base) +
        (on ? glow(oval(0, 66, 34, 46, TONES.orange.light, 'opacity=".55"')) : '') +
        line('M0 14v104M-26 20q-24 46 0 92M26 20q24 46 0 92', a.dark, 5) +
        box(-26, 6, 52, 14, b.base, 5) +
        box(-26, 112, 52, 14, b.base, 5) +
        dot(0, 132, 7, b.base) +
        times(3, (i) => box(-9 + i * 7, 136, 4, 40, a.dark, 2)),
    ),
  }),
  streetLamp: piece({
    w: 90,
    h: 430,
    stand: 'floor',
    tones: ['ink', 'yellow'],
    lamp: { y: -390, r: 280, on: ['on'] },
    looks: onOff(({ a, b, h }, on) => {
      // Lit and unlit lamps share this one shape, and being lit just wraps it in `glow`. At h 430
      // it runs from y -416 to -364.
      const glass = path(`M-24 ${-h + 14}h48l-8 52h-32Z`, b.light);
      // The roof must follow the glass, since it overlaps the glass's top edge. Its peak lies 6
      // above h.
      return (
        shadow(70) +
        (on ? halo(-h + 40, 120) : '') +
        box(-6, -h + 60, 12, h - 60, a.base, 4) +
        box(-14, -h + 62, 28, 10, a.dark, 4) +
        path('M-22 0l8 -46h28l8 46Z', a.dark) +
        (on ? glow(glass) : glass) +
        path(`M-32 ${-h + 16}h64l-20 -22h-24Z`, a.dark)
      );
    }),
  }),
} as const;
