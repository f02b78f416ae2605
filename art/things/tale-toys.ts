/** Toy arms for plays and pranks: they squeak, bend or stick. Upright, with the end of the handle at (0, 0); a hand holds them 16 above it. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, flip, line, path, type Svg, times } from '../svg';
import { both, star } from './tale-parts';

/**
 * Draws toy weapons as SVG strings and offers them in TOY_ARMS, where each look binds a drawing
 * function to one of two states. The state swaps whole outlines, shifts a part or adds strokes for
 * noise and impact, while the handle keeps its place so that a holding hand need not move. Moving
 * parts such as the glove, the dart or the chicken's head are drawn around their own origin or
 * from an x, then placed. Joining order is painting order, and several joints rely on a later part
 * covering the end of an earlier one.
 */
const { orange, yellow, sand, red, walnut, lime, sky, ink, grey, teal } = TONES;

/**
 * One slanted stroke per full 12 units of height, joined into a single path. An h of 44 gives 3,
 * starting at -8, -20 and -32; below 12 there are none.
 */
const grip = (h: number, c: Ramp): Svg =>
  box(-9, -h, 18, h, c.dark, 7) +
  box(-9, -h, 9, h, c.base, 5) +
  line(
    times(Math.floor(h / 12), (i) => `M-9 ${-8 - i * 12}L9 ${-13 - i * 12}`),
    c.deep,
    3,
  );

/** Short strokes for a squeak. */
const squeak = (x: number, y: number): Svg => at(x, y, line('M0 -16l16 -10M4 0h20M0 16l16 10', orange.base, 6));

/**
 * The broken blade is a jagged stump plus a loose tip, which has its own origin and is turned 38
 * degrees.
 */
const sword = ({ a, b }: Brush, look: 'whole' | 'broken'): Svg => {
  // Painted after the blade or stump, because the guard, from -58 to -43, hides the blade's foot
  // at -52.
  const hilt = grip(44, b) + box(-34, -58, 68, 15, b.base, 7) + box(-34, -58, 68, 5, b.light, 3) + dot(0, -2, 10, b.dark);
  return look === 'whole'
    ? path('M-14 -52V-176L0 -202L14 -176V-52Z', a.dark) +
        path('M-14 -52V-176L0 -202L2 -196V-52Z', a.light) +
        line('M-6 -160V-130M4 -110V-78', a.deep, 3) +
        hilt
    : path('M-14 -52V-112L-4 -104L2 -118L14 -106V-52Z', a.dark) +
        path('M-14 -52V-112L-4 -104L0 -112V-52Z', a.light) +
        hilt +
        at(34, -130, path('M-14 44V-24L0 -50L14 -24V52L4 42L-4 56Z', a.dark) + path('M-14 44V-24L0 -50L2 -44V46L-4 56Z', a.light), 1, 38) +
        line('M-24 -128l-12 -8M6 -136l2 -14', orange.base, 5);
};

const hammer = ({ a, b }: Brush, hit: boolean): Svg => {
  // Half the width of the head, which squashes from 124 to 92 across on a hit. Ribs, end caps and
  // highlight are computed from it: the outer ribs move from 37.2 to 27.6, so the folds close up
  // with the head.
  const w = hit ? 46 : 62;
  // The head is painted over the top of the handle. On a hit the burst goes on the right, and the
  // squeak strokes are flipped to point away on the left.
  return (
    box(-8, -130, 16, 130, b.dark, 7) +
    box(-8, -130, 8, 130, b.base, 4) +
    box(-10, -34, 20, 34, yellow.base, 7) +
    at(
      0,
      -158,
      box(-w, -33, w * 2, 66, a.dark, 14) +
        box(-w, -33, w * 2, 54, a.base, 13) +
        times(5, (i) => line(`M${(-0.5 + i * 0.25) * w * 1.2} -30V30`, a.dark, 5)) +
        both(w, box(-14, -39, 24, 78, yellow.dark, 10) + box(-14, -39, 14, 74, yellow.base, 8)) +
        line(`M${-w + 18} -22H${w - 26}`, a.light, 6),
    ) +
    (hit ? at(76, -158, star(8, 26, 14, orange.base) + star(8, 14, 8, yellow.light)) + at(-76, -158, flip(squeak(0, 0))) : '')
  );
};

const popGun = ({ a, b }: Brush, fired: boolean): Svg => {
  // x is the rear end of the shaft, and the rubber cup follows from it. At 82 the shaft starts
  // inside the barrel, at 150 it is clear of the muzzle, which ends at 94.
  const dart = (x: number): Svg =>
    box(x, -95, 46, 10, sand.deep, 3) +
    path(`M${x + 42} -104Q${x + 62} -90 ${x + 42} -76Z`, red.base) +
    path(`M${x + 50} -98Q${x + 62} -90 ${x + 50} -82L${x + 56} -90Z`, red.dark);
  // The dart must come before the barrel and muzzle ring: they cover the rear of a loaded dart,
  // which would otherwise lie on top of the gun.
  return (
    path('M-14 0Q-22 -40 -8 -68H24Q14 -34 18 0Q2 6 -14 0Z', b.dark) +
    path('M-14 0Q-22 -40 -8 -68H8Q0 -34 2 2Q-8 4 -14 0Z', b.base) +
    line('M28 -64Q46 -62 40 -42Q34 -34 22 -36', b.dark, 6) +
    (fired ? dart(150) + line('M106 -104l14 -8M110 -90h18M106 -76l14 8', orange.base, 5) : dart(82)) +
    box(-34, -112, 124, 46, a.dark, 16) +
    box(-34, -112, 112, 38, a.base, 15) +
    box(-22, -106, 74, 8, a.light, 4) +
    box(80, -102, 14, 26, yellow.base, 5) +
    at(4, -90, star(5, 12, 5, yellow.base)) +
    box(-24, -124, 18, 13, yellow.dark, 4)
  );
};

/**
 * The band runs from the fork tips to the pouch, which is pulled to the left when drawn. Pouch and
 * ties are painted after the band and cover its ends, so the tip at (34, -122) and the tie at 35
 * belong together.
 */
const slingshot = ({ a, b }: Brush, drawn: boolean): Svg =>
  line('M0 -6V-62Q-2 -84 -34 -128M0 -62Q2 -84 34 -128', a.dark, 18) +
  line('M-3 -6V-62Q-5 -84 -36 -126', a.base, 9) +
  line(drawn ? 'M-34 -122L-78 -64M34 -122L-62 -56' : 'M-34 -122Q0 -76 34 -122', b.base, 6) +
  (drawn
    ? at(-74, -56, box(-14, -9, 26, 18, walnut.base, 6) + dot(2, 0, 12, lime.base) + dot(-2, -4, 4, lime.light))
    : box(-14, -108, 28, 14, walnut.base, 5)) +
  both(35, box(-8, -132, 16, 14, b.dark, 5));

const shield = ({ a, b }: Brush, bent: boolean): Svg => {
  const shape = 'M-62 -148Q-30 -144 0 -158Q30 -144 62 -148Q72 -50 0 0Q-72 -50 -62 -148Z';
  // The complete shield, used as it is when whole and as the source for the cut when bent.
  const body =
    path(shape, a.dark) +
    path('M-58 -143Q-28 -140 -2 -152Q26 -140 50 -144Q58 -54 -4 -8Q-66 -54 -58 -143Z', a.base) +
    line('M-40 -120V-70M-22 -126V-40M-4 -130V-24M14 -126V-40M32 -120V-70', a.dark, 3, 'opacity=".5"') +
    at(-2, -88, star(5, 34, 15, b.base) + star(5, 18, 8, b.light)) +
    at(-36, -132, box(-17, -6, 34, 12, sky.light, 2, 'opacity=".8"'), 1, -30) +
    at(34, -130, box(-17, -6, 34, 12, sky.light, 2, 'opacity=".8"'), 1, 30);
  // The clip keeps what lies above a slanting line from (-80, -40) to (80, -76). The folded flap
  // is then painted along nearly the same line to hide the cut, so move the two together. The
  // white fill of the clip shape is not seen.
  return bent
    ? clip(path('M-80 -170H80V-76L-80 -40Z', '#fff'), body) +
        path('M-66 -42L60 -70Q78 -30 44 -8Q8 -4 -30 -18Q-58 -26 -66 -42Z', a.dark) +
        path('M-62 -44L56 -70Q68 -36 40 -16Q8 -10 -28 -22Q-54 -30 -62 -44Z', a.light) +
        line('M-30 -40Q-8 -22 20 -22M4 -48Q20 -30 42 -30', a.dark, 3, 'opacity=".6"')
    : body;
};

/**
 * Squeezing pushes the shape outward and down: the body's half width grows from 32 to 46, the
 * wings move from 30 to 44, and the neck drops by 10 and the head by 12. These numbers depend on
 * each other, because the head is painted over the neck's open top and the wings sit on the body's
 * edge.
 */
const chicken = ({ a, b }: Brush, squeezed: boolean): Svg =>
  at(
    0,
    0,
    line('M-12 -34L-20 -6M12 -34L20 -6', b.base, 9) +
      both(20, line('M0 -6l-12 4M0 -6l2 6M0 -6l12 4', b.dark, 6)) +
      path(
        squeezed
          ? 'M-46 -66Q-44 -24 0 -22Q44 -24 46 -66Q40 -92 14 -96V-150H-14V-96Q-40 -92 -46 -66Z'
          : 'M-32 -66Q-32 -24 0 -22Q32 -24 32 -66Q28 -96 13 -104V-160H-13V-104Q-28 -96 -32 -66Z',
        a.dark,
      ) +
      path(
        squeezed
          ? 'M-44 -68Q-42 -28 -4 -26Q28 -28 32 -66Q26 -90 4 -94V-150H-14V-96Q-38 -90 -44 -68Z'
          : 'M-30 -68Q-30 -28 -4 -26Q20 -28 20 -66Q16 -94 4 -102V-160H-13V-104Q-26 -96 -30 -68Z',
        a.base,
      ) +
      both(squeezed ? 44 : 30, path('M2 -82Q-22 -70 -16 -46Q-2 -46 4 -60Z', a.dark)) +
      at(
        0,
        squeezed ? -158 : -170,
        dot(-10, -24, 8, red.base) +
          dot(2, -28, 9, red.base) +
          dot(0, 0, 26, a.dark) +
          dot(-2, -2, 23, a.base) +
          dot(-6, -8, 7, '#ffffff') +
          dot(-5, -7, 4, ink.deep) +
          (squeezed ? path('M12 -10L48 -20L30 -2L46 12L12 8Z', b.base) + path('M14 -4L30 -2L14 4Z', red.dark) : path('M14 -8L46 0L14 8Z', b.base)) +
          path('M8 14q14 4 8 18q-14 -2 -8 -18Z', red.base),
      ),
  ) + (squeezed ? squeak(62, -160) + line('M-66 -88l-12 -6M-68 -62h-14', orange.base, 5) : '');

const springGlove = ({ a, b }: Brush, shot: boolean): Svg => {
  // Drawn around its own middle with the cuff at y 24 to 42, so it can be placed on the end of the
  // spring.
  const glove =
    path('M-34 30Q-48 0 -36 -24Q-20 -46 10 -42Q42 -38 40 -4Q40 22 24 30Z', a.dark) +
    path('M-32 26Q-44 0 -33 -22Q-18 -41 8 -38Q30 -34 28 -6Q28 16 16 26Z', a.base) +
    path('M-36 10Q-56 4 -50 -14Q-40 -26 -26 -12L-20 6Z', a.dark) +
    path('M-24 -26Q-12 -36 4 -34Q-12 -26 -16 -16Q-24 -18 -24 -26Z', a.light) +
    box(-32, 24, 58, 18, '#ffffff', 6);
  // n slanting runs, step apart, swing between x 22 and -22 and return to the middle. With 7 and
  // 15 the first bend is at -77.5 and the end at -175.
  const spring = (n: number, step: number): Svg =>
    line(`M0 -70${times(n, (i) => `L${i % 2 ? -22 : 22} ${-70 - (i + 0.5) * step}`)}L0 ${-70 - n * step}`, grey.dark, 8);
  // The shot glove stands at -214, which puts its cuff from -190 to -172, over the spring's end at
  // -175. A longer spring needs a higher glove. When hidden, neither glove nor spring is drawn; a
  // closed lid takes their place.
  return (
    box(-52, -74, 104, 74, b.dark, 8) +
    box(-52, -74, 84, 68, b.base, 8) +
    box(-52, -74, 104, 9, b.light, 4) +
    at(-8, -34, star(5, 20, 9, yellow.base)) +
    (shot
      ? spring(7, 15) +
        at(-52, -70, box(-4, -52, 8, 52, b.dark, 3), 1, -24) +
        at(4, -214, glove) +
        line('M-58 -232l-16 -8M58 -240l16 -8M2 -270v-16', orange.base, 7)
      : box(-56, -88, 112, 17, b.light, 7) + box(-56, -78, 112, 7, b.dark, 3))
  );
};

/**
 * The captive is painted over the mesh, and the hoop comes last so that it crosses the upper edge
 * of the bag. A full net uses an outline that bulges to the left. The hoop is written as raw
 * ellipses because it is an outline without a fill.
 */
const net = ({ a, b }: Brush, full: boolean): Svg =>
  box(-6, -150, 12, 150, b.dark, 5) +
  box(-6, -150, 6, 150, b.base, 3) +
  path(full ? 'M-50 -196Q-64 -110 -14 -96Q44 -96 50 -196Z' : 'M-50 -196Q-40 -96 6 -92Q44 -96 50 -196Z', '#ffffff', 'opacity=".72"') +
  line(
    'M-44 -170Q0 -150 46 -170M-40 -146Q0 -124 42 -146M-30 -122Q0 -104 34 -122M-24 -186Q-16 -130 0 -94M0 -184V-94M24 -186Q18 -130 8 -94',
    a.light,
    3,
  ) +
  (full
    ? at(
        0,
        -136,
        dot(0, 0, 24, teal.base) +
          dot(-8, -6, 6, '#ffffff') +
          dot(8, -6, 6, '#ffffff') +
          dot(-7, -5, 3, ink.deep) +
          dot(9, -5, 3, ink.deep) +
          line('M-6 8Q0 3 6 8', ink.deep, 3),
      )
    : '') +
  `<ellipse cx="0" cy="-197" rx="52" ry="15" fill="none" stroke="${a.dark}" stroke-width="9"/><ellipse cx="0" cy="-199" rx="52" ry="15" fill="none" stroke="${a.base}" stroke-width="5"/>`;

/**
 * Size belongs to the piece and not to the look: the hidden glove's box is 88 high but still
 * declares the 280 that suits the sprung one.
 */
export const TOY_ARMS = {
  woodenSword: piece({
    w: 90,
    h: 204,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: { whole: (q) => sword(q, 'whole'), broken: (q) => sword(q, 'broken') },
  }),
  squeakHammer: piece({
    w: 150,
    h: 200,
    stand: 'floor',
    tones: ['red', 'blue'],
    looks: { quiet: (q) => hammer(q, false), squeaking: (q) => hammer(q, true) },
  }),
  popGun: piece({
    w: 190,
    h: 126,
    stand: 'floor',
    tones: ['lime', 'orange'],
    looks: { loaded: (q) => popGun(q, false), fired: (q) => popGun(q, true) },
  }),
  slingshot: piece({
    w: 90,
    h: 136,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: { slack: (q) => slingshot(q, false), drawn: (q) => slingshot(q, true) },
  }),
  cardShield: piece({
    w: 140,
    h: 160,
    stand: 'floor',
    tones: ['sand', 'red'],
    looks: { whole: (q) => shield(q, false), bent: (q) => shield(q, true) },
  }),
  rubberChicken: piece({
    w: 110,
    h: 210,
    stand: 'floor',
    tones: ['yellow', 'orange'],
    looks: { limp: (q) => chicken(q, false), squeaking: (q) => chicken(q, true) },
  }),
  springGlove: piece({
    w: 130,
    h: 280,
    stand: 'floor',
    tones: ['red', 'violet'],
    looks: { hidden: (q) => springGlove(q, false), sprung: (q) => springGlove(q, true) },
  }),
  catchNet: piece({ w: 120, h: 216, stand: 'floor', tones: ['teal', 'wood'], looks: { empty: (q) => net(q, false), full: (q) => net(q, true) } }),
} as const;
