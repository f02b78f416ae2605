/** What flies, and what comes down from the sky. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both } from './tale-parts';

/**
 * Draws flying things, in the air and at rest, as SVG strings. Most helpers get the brush and a
 * state and return the art for one look, and FLIGHT names the looks. Helicopter and drone take off
 * by moving the body to a smaller y, while a narrower shadow stays on the ground and pale ovals
 * replace the solid rotors. Parts that hide others, such as a hull over its rope, are joined later
 * in the string.
 */
const { grey, walnut, sand, yellow, orange, red, wood, sky, ink } = TONES;

/**
 * The cords end at y -74, just under the crate's top at -76, so the crate has to be painted after
 * the canopy to hide their ends. Together they are 240 tall, the height of the piece.
 */
const canopy = ({ a }: Brush): Svg =>
  path('M-84 -164Q-80 -236 0 -240Q80 -236 84 -164Q66 -178 50 -164Q26 -182 0 -164Q-26 -182 -50 -164Q-66 -178 -84 -164Z', a.base) +
  path('M-50 -164Q-46 -226 0 -240Q46 -226 50 -164Q26 -182 0 -164Q-26 -182 -50 -164Z', '#ffffff') +
  path('M-14 -172Q-10 -226 0 -240Q10 -226 14 -172Q6 -170 0 -164Q-6 -170 -14 -172Z', a.base) +
  line('M-84 -164L-34 -74M-50 -164L-22 -74M50 -164L22 -74M84 -164L34 -74', grey.dark, 3);

/**
 * Takes no brush, so each airdrop look shows the same sand crate. Back, flaps and glow are painted
 * first, and the box then covers what lies behind it; the yellow tape and the light top strip are
 * left out once it is open.
 */
const crate = (open: boolean): Svg =>
  (open
    ? box(-42, -78, 84, 26, walnut.dark, 4) +
      path('M-42 -76L-72 -98L-66 -62ZM42 -76L72 -98L66 -62Z', sand.base) +
      glow(path('M-34 -74L-54 -150H54L34 -74Z', yellow.light, 'opacity=".5"'))
    : '') +
  box(-44, -76, 88, 76, sand.dark, 6) +
  box(-44, -76, 74, 70, sand.base, 6) +
  (open ? '' : box(-10, -76, 20, 34, yellow.light, 3) + box(-44, -76, 88, 7, sand.light, 3)) +
  line('M14 -20v-18M14 -38l-6 7M14 -38l6 7M28 -20v-18M28 -38l-6 7M28 -38l6 7', walnut.light, 4);

const balloon = ({ a, b }: Brush, look: 'floating' | 'popped' | 'limp' | 'bunch'): Svg => {
  // The knot lies at (0, 0) and the balloon rises to -110, so at can tilt it around the knot while
  // the string stays attached.
  const one = (c: Ramp): Svg =>
    path('M0 -2C-52 -22 -58 -104 0 -110C58 -104 52 -22 0 -2Z', c.dark) +
    path('M-3 -7C-48 -26 -52 -100 -3 -105C42 -100 38 -26 -3 -7Z', c.base) +
    path('M-32 -62Q-30 -90 -10 -94Q-20 -78 -22 -60Q-30 -54 -32 -62Z', c.light) +
    path('M-8 4L0 -5L8 4Z', c.dark);
  // Every string ends at (0, 96), wherever it starts, which is where a bunch is tied.
  const string = (x: number, y: number): Svg => line(`M${x} ${y}Q${x - 14} ${y * 0.5 + 40} 0 96`, grey.dark, 3.4);
  // Eight rays, 45 apart, start 40 away from the burst at (0, -52) and change colour in turn. The
  // defaults for x and y only serve the type, as all four pairs are full.
  if (look === 'popped')
    return (
      path('M-6 92Q-20 50 0 6', 'none', `stroke="${grey.dark}" stroke-width="3.4"`) +
      path('M-18 -2L-6 -24L8 -8L16 -26L20 0L0 12Z', a.base) +
      times(8, (i) => at(0, -52, line('M0 -40V-66', i % 2 ? orange.base : yellow.base, 7), 1, i * 45)) +
      [
        [-24, -70],
        [26, -62],
        [-4, -88],
        [30, -34],
      ]
        .map(([x = 0, y = 0], i) => at(x, y, path('M-9 -4L8 -8L4 8Z', a.base), 1, i * 70))
        .join('')
    );
  if (look === 'limp')
    return (
      line('M-6 84Q-40 92 -60 80', grey.dark, 3.4) +
      path('M0 84Q-10 60 14 48Q40 44 44 62Q50 88 20 90Q6 92 0 84Z', a.dark) +
      path('M5 80Q-2 62 17 52Q36 50 38 62Q40 80 20 84Q10 86 5 80Z', a.base) +
      line('M14 62q10 8 18 2M12 72q8 6 16 4', a.dark, 3)
    );
  // Strings come first, then the side balloons tilted outwards by 12, then the middle one in front
  // of both. The red dot covers the point where the strings meet.
  if (look === 'bunch')
    return (
      string(-42, -10) +
      string(42, -16) +
      string(0, -40) +
      at(-44, -12, one(b), 0.86, -12) +
      at(44, -18, one(yellow), 0.86, 12) +
      at(0, -42, one(a), 0.94) +
      dot(0, 96, 5, red.dark)
    );
  return string(0, 4) + one(a);
};

/**
 * w is half the span: 140 gives a bar of 280. Turning blades become two pale ovals, 11.2 and 5.6
 * in half height; the hub is added in both cases.
 */
const blades = (turning: boolean, w: number): Svg =>
  (turning
    ? oval(0, 0, w, w * 0.08, grey.light, 'opacity=".75"') + oval(0, 0, w * 0.6, w * 0.04, '#ffffff', 'opacity=".8"')
    : box(-w, -5, w * 2, 10, grey.base, 5) + box(-w, -5, w * 2, 4, grey.light, 2)) + dot(0, 0, 9, grey.dark);

const helicopter = (q: Brush, look: 'flying' | 'rope' | 'landed'): Svg => {
  const { a, b } = q;
  // Lifts the whole machine, while the shadow is drawn outside the moved group and stays on the
  // ground. The rotor at -144 comes to -236, within the piece's 250.
  const up = look === 'landed' ? 0 : -92;
  return (
    shadow(look === 'landed' ? 220 : 130) +
    at(
      0,
      up,
      (look === 'rope'
        ? line('M4 -34V96', wood.base, 7) +
          line('M4 -20v100', wood.light, 2.4, 'stroke-dasharray="3 10"') +
          `<ellipse cx="4" cy="108" rx="13" ry="15" fill="none" stroke="${wood.base}" stroke-width="7"/>`
        : '') +
        line('M-62 -14H66Q80 -14 84 -24M-34 -40V-16M38 -40V-16', grey.dark, 8) +
        path('M-40 -92L-154 -112L-156 -98L-40 -58Z', a.dark) +
        path('M-146 -104L-168 -146L-148 -146L-130 -104Z', b.base) +
        at(-154, -108, look === 'landed' ? line('M0 -20V20', grey.base, 7) : dot(0, 0, 22, grey.light, 'opacity=".7"') + dot(0, 0, 5, grey.dark)) +
        path('M-70 -76C-66 -114 -30 -124 10 -124C62 -124 94 -90 94 -66C94 -40 66 -32 20 -32H-30C-54 -32 -72 -48 -70 -76Z', a.base) +
        path('M-70 -70C-60 -54 -20 -52 20 -52C60 -52 84 -54 94 -66C94 -40 66 -32 20 -32H-30C-54 -32 -72 -48 -70 -70Z', a.dark) +
        path('M20 -114C56 -114 82 -92 84 -70H20Z', sky.light) +
        path('M40 -70L56 -104L68 -96L54 -70Z', '#ffffff', 'opacity=".6"') +
        box(-34, -108, 42, 62, look === 'rope' ? ink.deep : sky.light, 10) +
        box(-42, -64, 14, 8, b.base, 4) +
        box(-8, -142, 16, 20, grey.dark, 4) +
        at(0, -144, blades(look !== 'landed', 140)),
    )
  );
};

/**
 * The landing feet are at y 6, so an offset of -8 sets them on the ground and -60 puts the drone
 * in the air. The lamp follows the state too: glowing lime in flight, plain red when parked.
 */
const drone = ({ a, b }: Brush, flying: boolean): Svg =>
  shadow(flying ? 70 : 120) +
  at(
    0,
    flying ? -60 : -8,
    line('M-66 -38H66', a.dark, 9) +
      both(
        66,
        box(-5, -50, 10, 20, a.deep, 4) + at(0, -52, flying ? oval(0, 0, 34, 6, grey.light, 'opacity=".85"') : box(-32, -3, 64, 6, grey.dark, 3)),
      ) +
      line('M-26 -26L-40 6M26 -26L40 6M-48 6h16M32 6h16', a.deep, 6) +
      path('M-40 -36Q-38 -60 0 -60Q38 -60 40 -36Q38 -16 0 -16Q-38 -16 -40 -36Z', a.base) +
      path('M-34 -42Q-28 -56 0 -56Q20 -56 28 -50Q-10 -52 -34 -42Z', a.light) +
      dot(0, -32, 13, ink.deep) +
      dot(0, -32, 7, sky.base) +
      dot(-3, -35, 2.4, '#ffffff') +
      (flying ? glow(dot(-27, -38, 4.4, TONES.lime.base)) : dot(-27, -38, 4.4, red.dark)) +
      dot(27, -38, 4.4, b.base),
  );

/**
 * Flames begin at 54 and the nozzles reach down to 60, so the flames are painted first and seem to
 * come out of them. The straps come last, in front of both tanks.
 */
const rocketPack = ({ a, b }: Brush, firing: boolean): Svg =>
  (firing ? both(42, glow(path('M-15 54Q-22 84 0 124Q22 84 15 54Z', b.base) + path('M-8 54Q-12 76 0 98Q12 76 8 54Z', yellow.light))) : '') +
  box(-36, -20, 72, 16, grey.dark, 6) +
  box(-36, 18, 72, 16, grey.dark, 6) +
  both(
    42,
    path('M-12 44L-20 60H20L12 44Z', grey.dark) +
      path('M-24 48V-34Q-22 -66 0 -78Q22 -66 24 -34V48Z', a.dark) +
      path('M-21 46V-34Q-20 -62 -2 -72Q12 -60 14 -34V46Z', a.base) +
      path('M-22 -36Q-20 -64 0 -78Q20 -64 22 -36Z', '#ffffff') +
      box(-24, 10, 48, 11, yellow.base),
  ) +
  line('M-12 -24Q-30 0 -12 34M12 -24Q30 0 12 34', walnut.base, 8);

/** Seen from the side, its nose to the left. */
const airliner = ({ a }: Brush, isParked: boolean): Svg =>
  (isParked
    ? shadow(330) +
      line('M-126 -50V-12M34 -50V-12', grey.dark, 7) +
      dot(-126, -11, 11, TONES.ink.deep) +
      dot(26, -11, 11, TONES.ink.deep) +
      dot(44, -11, 11, TONES.ink.deep)
    : '') +
  path('M112 -104L152 -184Q155 -190 162 -190H188Q194 -190 193 -184L184 -104Z', a.base) +
  path('M-188 -64Q-180 -112 -112 -114H150L188 -118Q196 -104 178 -88Q146 -46 58 -42H-128Q-180 -42 -188 -64Z', TONES.white.light) +
  path('M-188 -64Q-187 -71 -184 -77H171Q134 -46 58 -42H-128Q-180 -42 -188 -64Z', a.light) +
  path('M-178 -86Q-168 -104 -144 -106V-86Z', TONES.ink.base) +
  times(10, (i) => box(-122 + i * 24, -101, 12, 15, TONES.sky.dark, 5)) +
  path('M134 -96H196L214 -82Q216 -78 210 -78H150Z', a.dark) +
  box(-34, -50, 62, 27, a.base, 13) +
  path('M-44 -66H34L116 -28Q120 -22 110 -22H86Z', TONES.white.dark);

/**
 * The airliner keeps its place in both looks and only loses shadow, legs and wheels in flight,
 * whereas helicopter and drone raise themselves within their box. Keep that in mind when placing
 * them at a height.
 */
export const FLIGHT = {
  airliner: piece({
    w: 400,
    h: 190,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: { parked: (q) => airliner(q, true), flying: (q) => airliner(q, false) },
  }),
  helicopter: piece({
    w: 330,
    h: 250,
    stand: 'floor',
    tones: ['orange', 'white'],
    looks: { flying: (q) => helicopter(q, 'flying'), rope: (q) => helicopter(q, 'rope'), landed: (q) => helicopter(q, 'landed') },
  }),
  drone: piece({
    w: 200,
    h: 130,
    stand: 'floor',
    tones: ['white', 'orange'],
    looks: { flying: (q) => drone(q, true), parked: (q) => drone(q, false) },
  }),
  /** Worn on the back: hang it behind a figure's chest. */
  rocketPack: piece({
    w: 140,
    h: 160,
    stand: 'wall',
    tones: ['red', 'orange'],
    looks: { cold: (q) => rocketPack(q, false), firing: (q) => rocketPack(q, true) },
  }),
  airdrop: piece({
    w: 180,
    h: 240,
    stand: 'floor',
    tones: ['red', 'sand'],
    looks: { falling: (q) => canopy(q) + crate(false), landed: () => shadow(110) + crate(false), open: () => shadow(110) + crate(true) },
  }),
  partyBalloon: piece({
    w: 120,
    h: 220,
    stand: 'wall',
    tones: ['red', 'sky'],
    looks: {
      floating: (q) => balloon(q, 'floating'),
      bunch: (q) => balloon(q, 'bunch'),
      popped: (q) => balloon(q, 'popped'),
      limp: (q) => balloon(q, 'limp'),
    },
  }),
} as const;
