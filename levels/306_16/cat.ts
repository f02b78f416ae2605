/** A cat, far too near. Around (0, 0), the middle of her face; she is some 470 wide. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { dot, line, mirrored, oval, pair, path, type Svg } from 'art/svg';

const { orange, cream, pink, red, ink, white, lime, sky } = TONES;

/**
 * The right half alone, from (0, -176) round to (0, 182). Both ends lie on x = 0, where the
 * mirrored half joins on; moving either off it would spoil the seam.
 */
const OUTLINE = mirrored('M0 -176 C84 -180 160 -142 186 -72 C196 -40 200 -10 204 8 L242 22 L208 46 L232 84 L192 92 C160 152 84 182 0 182');

export const ear =
  path('M50 -148Q92 -262 172 -284Q212 -190 186 -62Z', orange.base) + path('M88 -164Q116 -232 160 -246Q182 -190 172 -112Z', pink.base);
export const ears = picture(pair(ear));
export const head = picture(
  path(OUTLINE, orange.base) +
    line('M0 -164V-104M-40 -160L-32 -114M40 -160L32 -114', orange.deep, 17) +
    pair(line('M200 0L154 12M200 52L160 50', orange.deep, 15)),
);

/**
 * Everything may be left out: eye then takes a pupil of 15 by 38, a straight gaze and a width
 * factor of 1.
 */
interface Eye {
  /** Half as wide, and half as high. */
  pupil?: readonly [number, number];
  /**
   * Moves iris, pupil and glint together, down when the second number is positive: [20, -10] looks
   * right and up.
   */
  gaze?: readonly [number, number];
  /**
   * Stretches rim, eyeball and iris, but not the pupil, so a wide eye with a small pupil looks
   * startled.
   */
  wide?: number;
}
/**
 * Painted from the back to the front. The pupil has to fit the iris: the greedy one, 38 half
 * across, fits because 36 * 1.1 is 39.6, and would spill over at the usual width.
 */
const eye = (x: number, { pupil: [w, h] = [15, 38], gaze: [dx, dy] = [0, 0], wide = 1 }: Eye): Svg =>
  oval(x, -38, 56 * wide, 62 * wide, ink.deep) +
  oval(x, -38, 49 * wide, 55 * wide, lime.light) +
  oval(x + dx, -38 + dy, 36 * wide, 46 * wide, lime.dark) +
  oval(x + dx, -38 + dy, w, h, ink.deep) +
  dot(x + dx - 12, -60 + dy, 10, white.light);
/**
 * One look serves both eyes unless a second is given. They are drawn one by one and not mirrored,
 * so that a sideways gaze goes the same way in both.
 */
const eyes = (look: Eye, other = look): Svg => eye(-78, look) + eye(78, other);
const lids = (d: string): Svg => path(d, orange.dark);
const sweat = (x: number, y: number): Svg => path(`M${x} ${y}q-26 40 0 48q26 -8 0 -48Z`, sky.base) + dot(x - 5, y + 32, 5, white.light);

const snout =
  pair(oval(50, 68, 72, 56, cream.light)) +
  oval(0, 112, 60, 42, cream.light) +
  path('M-32 12Q0 -4 32 12Q26 44 0 48Q-26 44 -32 12Z', pink.dark) +
  oval(-10, 16, 9, 5, pink.light);
const dots = pair(dot(74, 64, 5, cream.deep) + dot(92, 80, 5, cream.deep) + dot(96, 58, 5, cream.deep));
const fangs = path('M-66 82L-50 116L-34 90Z', white.light) + path('M66 82L50 116L34 90Z', white.light);

/**
 * Within each mouth later shapes cover earlier ones: in lick the tongue has to follow the fangs to
 * hang over them. FACES may name nothing but these keys.
 */
const MOUTHS = {
  grin:
    path('M-104 70Q0 104 104 70Q96 150 0 154Q-96 150 -104 70Z', ink.deep) +
    path('M-94 80Q0 110 94 80Q88 122 0 128Q-88 122 -94 80Z', white.light) +
    line('M-56 90L-52 120M-20 96V126M20 96V126M56 90L52 120', white.dark, 4),
  oh: oval(0, 108, 36, 42, ink.deep) + oval(0, 128, 24, 18, red.base),
  fib: line('M-52 92Q-26 112 0 96Q26 80 52 100', ink.deep, 13),
  wobble: line('M-90 92Q-68 72 -46 92T0 92T46 92T90 92', ink.deep, 13),
  lick:
    path('M-104 66Q0 104 104 66Q96 146 0 150Q-96 146 -104 66Z', ink.deep) +
    fangs +
    path('M-6 110Q40 92 84 104Q136 116 130 62Q168 96 142 142Q100 176 30 150Q-12 136 -6 110Z', red.base) +
    line('M24 126Q80 144 124 112', red.dark, 6),
  wail: path('M-74 132Q-70 74 0 74Q70 74 74 132Q40 146 0 146Q-40 146 -74 132Z', ink.deep) + oval(0, 136, 46, 14, red.base),
  hiss:
    path('M-98 126Q-104 74 0 78Q104 74 98 126Q50 112 0 112Q-50 112 -98 126Z', ink.deep) +
    path('M-80 84L-62 118L-48 82ZM80 84L62 118L48 82Z', white.light),
} as const;

/** What she makes of it, and how she says so. */
const FACES = {
  /** As hard as she can. */
  sweet: [eyes({}), 'grin'],
  aside: [eyes({ gaze: [20, -10] }) + lids('M-138 -52Q-78 -116 -18 -52Z') + lids('M18 -52Q78 -116 138 -52Z') + sweat(-168, -70), 'fib'],
  caught: [eyes({ pupil: [6, 34], wide: 1.14 }), 'oh'],
  nervous: [eyes({ pupil: [9, 26], gaze: [-8, 6] }, { pupil: [6, 18], wide: 0.8 }) + sweat(-168, -80) + sweat(172, -40), 'wobble'],
  greedy: [eyes({ pupil: [38, 46], wide: 1.1 }) + pair(dot(98, -14, 7, white.light)), 'lick'],
  weeps: [
    line('M-128 -30Q-78 -74 -28 -30M28 -30Q78 -74 128 -30', ink.deep, 15) + pair(path('M62 -22Q50 70 62 150H92Q84 70 92 -24Z', ink.base)),
    'wail',
  ],
  hates: [eyes({ pupil: [7, 40] }) + pair(lids('M140 -108L16 -50Q70 -116 140 -108Z') + line('M134 -94L24 -46', ink.deep, 13)), 'hiss'],
} as const satisfies Readonly<Record<string, readonly [Svg, keyof typeof MOUTHS]>>;
/**
 * Taken from the keys of FACES, so a face added there enters this type and the list below by
 * itself.
 */
export type Face = keyof typeof FACES;
export const faces = Object.keys(FACES) as Face[];

/**
 * The stroke is centred on the edge, so 12 of its 24 show outside the shape.
 */
const painted = (mouth: Svg): Svg => `<g stroke="${red.base}" stroke-width="24" stroke-linejoin="round">${mouth}</g>`;
/**
 * With lips, the mouth is drawn twice: the painted copy first, then the plain one over it, which
 * covers the inner half of the stroke and leaves a red rim around a filled mouth.
 */
export const face = (name: Face, lips = false) => {
  const [look, mouth] = FACES[name];
  return picture(look + snout + dots + (lips ? painted(MOUTHS[mouth]) : '') + MOUTHS[mouth]);
};
