/** Beards, glasses, jewels and the like. They turn with the face. */
import { CLOTH, darker, lighter, mix, ROLE, TONES } from '../palette';
import { at, box, dot, line, oval, pair, path } from '../svg';
import type { FaceMap } from './eyes';
import type { Paint } from './garments';

/**
 * Draws beards and face accessories as SVG strings in the face's own frame, where x 0 is the
 * middle and y grows downwards. A drawing function gets the face map and a colour or paint: what
 * must follow eyes, nose or mouth takes its height from the map, the rest sits at fixed numbers.
 * Later pieces of a string cover earlier ones, so the order of joining matters. Beards are split
 * into two layers around the mouth, while extras carry a tag for their layer. The keys of both
 * tables supply the name types.
 */
const { gold: GOLD, white: WHITE, red: RED, sky: SKY, yellow: YELLOW, pink: PINK } = CLOTH;

/**
 * Chin pieces ignore the map and keep fixed heights; lip pieces follow `mouthY`.
 */
type Hairs = (m: FaceMap, colour: string) => string;
export interface Beard {
  /** Lies under the mouth. */
  chin?: Hairs;
  /** Lies over it. */
  lip?: Hairs;
}
/**
 * Half a moustache, from x 0 to 23, doubled by `pair`. Its origin lies 12 above the mouth line:
 * with `mouthY` -20 it is drawn around y -32.
 */
const whiskers: Hairs = (m, c) => at(0, m.mouthY - 12, pair(path('M0 -2 C6 -7 16 -6 23 3 C15 3 7 5 0 3Z', c)));
export const BEARDS = {
  stubble: {
    chin: (_m, c) =>
      path('M-48 -34 C-46 6 -26 6 0 6 C26 6 46 6 48 -34 C38 -20 28 -24 18 -25 Q0 -28 -18 -25 C-28 -24 -38 -20 -48 -34Z', c, 'opacity=".22"'),
  },
  moustache: { lip: whiskers },
  goatee: { chin: (_m, c) => path('M-11 -5 Q0 0 11 -5 Q12 12 0 17 Q-12 12 -11 -5Z', c), lip: whiskers },
  full: {
    chin: (_m, c) => path('M-49 -40 C-52 8 -26 22 0 22 C26 22 52 8 49 -40 C42 -22 30 -20 20 -25 Q0 -29 -20 -25 C-30 -20 -42 -22 -49 -40Z', c),
    // Same shape as the plain moustache, but lighter, or it would melt into the chin piece of the
    // same colour.
    lip: (m, c) => whiskers(m, lighter(c, 0.18)),
  },
  sage: {
    // The strands come after the beard's outline because they are drawn on top of it, in a
    // slightly darker tone.
    chin: (_m, c) =>
      path('M-47 -34 C-48 10 -22 50 0 74 C22 50 48 10 47 -34 C40 -20 30 -20 20 -25 Q0 -29 -20 -25 C-30 -20 -40 -20 -47 -34Z', c) +
      line('M-9 16 Q-6 38 0 54 M10 14 Q9 30 5 42', darker(c, 0.12), 3),
    lip: (m, c) => at(0, m.mouthY - 8, pair(path('M0 -2 C9 -8 20 0 27 24 C17 14 8 8 0 4Z', lighter(c, 0.4)))),
  },
  court: {
    chin: (_m, c) => path('M-7 0 Q0 3 7 0 Q5 16 0 28 Q-5 16 -7 0Z', c),
    // Starts at x 1 instead of 0, so the two halves leave a gap of 2 in the middle.
    lip: (m, c) => at(0, m.mouthY - 8, pair(path('M1 -2 C10 -7 19 0 22 15 C15 6 8 3 1 2Z', c))),
  },
} as const satisfies Record<string, Beard>;
export type BeardName = keyof typeof BEARDS;

export interface Extra {
  /**
   * An entry may leave out parameters it does not need. Of the paint, the entries below read just
   * `skin` and `second`.
   */
  art: (m: FaceMap, c: Paint) => string;
  /** Over the eyes, under them, hanging on the ears, or round the wrist. */
  where: 'face' | 'skin' | 'ears' | 'wrist';
  /** Takes the place of the nose. */
  isNose?: boolean;
}
/**
 * Attributes for a lens. The low opacity applies to the fill alone, so the eyes show through while
 * the rim stays solid.
 */
const glass = (rim: number): string => `fill-opacity=".1" stroke="${ROLE.ink}" stroke-width="${rim}"`;
/**
 * Distance of a lens centre from the middle of the face. A round lens of radius 19.5 with a 4.2
 * rim reaches from x -1.6 to 41.6, so the two rims overlap in the middle and need no bridge.
 */
const LENS = 20;
/**
 * Takes the height from the map but the spacing from `LENS`, so lenses do not move apart with
 * `eyeX`.
 */
const rims = (m: FaceMap, art: string): string => pair(at(LENS, m.eyeY, art));
/** Over the head, from ear to ear. */
const BAND = 'M-47 -74C-40 -112 40 -112 47 -74';
/**
 * Built once when the module loads and shared by `fox` and `foxEars`; a change here shows in both.
 */
const FOX_EARS = pair(
  path('M13 -104Q22 -146 44 -158Q60 -128 56 -84Q38 -106 13 -104Z', TONES.orange.dark) +
    path('M30 -140Q38 -154 44 -158Q54 -140 56 -118Q44 -132 30 -140Z', ROLE.black) +
    path('M26 -106Q32 -126 40 -133Q48 -118 48 -98Q38 -106 26 -106Z', TONES.cream.light),
);
export const EXTRAS = {
  glasses: {
    art: (m) =>
      rims(m, dot(0, 0, 19.5, WHITE, glass(4.2))) + line(`M39 ${m.eyeY - 2} L50 ${m.eyeY - 5} M-39 ${m.eyeY - 2} L-50 ${m.eyeY - 5}`, ROLE.ink, 4),
    where: 'face',
  },
  square: {
    // The outer corner lies at x 45 (20 + 25), which is why the side arms start at 44, just inside
    // the rim.
    art: (m) =>
      rims(m, path('M-18 -12 H16 Q26 -20 25 -10 Q24 15 2 15 Q-18 15 -18 -12Z', WHITE, glass(4.4))) +
      line(`M-3 ${m.eyeY - 6} h6 M44 ${m.eyeY - 10} L50 ${m.eyeY - 10} M-44 ${m.eyeY - 10} L-50 ${m.eyeY - 10}`, ROLE.ink, 4),
    where: 'face',
  },
  shades: {
    // One bar across the whole face, drawn last, serves as bridge and both arms.
    art: (m) =>
      rims(m, path('M-20 -14 H20 Q21 17 1 17 Q-19 17 -20 -14Z', ROLE.black) + line('M-9 -3 L-3 6', TONES.ink.light, 3.4)) +
      line(`M-48 ${m.eyeY - 8} H48`, ROLE.black, 4),
    where: 'face',
  },
  mask: {
    art: (_m, c) => path('M-49 -60 C-20 -68 20 -68 49 -60 C51 -40 34 -26 16 -29 Q0 -36 -16 -29 C-34 -26 -51 -40 -49 -60Z', c.second),
    where: 'skin',
  },
  medical: {
    // Straps first: their inner ends at x 30 disappear under the cover, which is 33 wide to each
    // side at its upper corners.
    art: () =>
      line('M-47 -38 L-30 -27 M47 -38 L30 -27 M-45 -16 L-30 -8 M45 -16 L30 -8', TONES.sky.light, 2.6) +
      path('M-33 -28 Q-10 -34 -6 -42 Q0 -48 6 -42 Q10 -34 33 -28 Q37 -4 18 6 Q0 12 -18 6 Q-37 -4 -33 -28Z', TONES.sky.base) +
      line('M-26 -16 Q0 -21 26 -16 M-24 -6 Q0 -11 24 -6', TONES.sky.dark, 2),
    where: 'face',
  },
  earrings: { art: () => pair(dot(49, -26, 4.4, GOLD) + dot(49, -18, 3, TONES.cream.light)), where: 'ears' },
  watch: { art: () => box(-9.5, -9, 19, 7, GOLD, 2.5) + dot(0, -5.5, 7, GOLD) + dot(0, -5.5, 4.6, TONES.cream.light), where: 'wrist' },
  freckles: {
    // Three dots around (28, noseY + 5), doubled to six by `pair`. The second one, [8, -3], lands
    // at x 36, noseY + 2. The defaults of 0 never apply, since each entry has two numbers.
    art: (m, c) =>
      pair(
        [
          [0, 0],
          [8, -3],
          [5, 5],
        ]
          .map(([x = 0, y = 0]) => dot(28 + x, m.noseY + 5 + y, 2.1, mix(c.skin, TONES.orange.deep, 0.5)))
          .join(''),
      ),
    where: 'skin',
  },
  mud: {
    // Placed without `pair`, so the two sides of the face differ.
    art: (m) =>
      path(
        `M${m.eyeX + 8} ${m.eyeY + 22}q12 -7 18 4q2 12 -10 12q-12 2 -8 -16ZM-40 ${m.browY - 4}q6 -10 18 -4q4 10 -6 12q-12 4 -12 -8Z`,
        TONES.walnut.light,
      ) +
      oval(-m.eyeX - 6, m.mouthY - 2, 7, 5, TONES.walnut.light) +
      dot(-m.eyeX + 6, m.mouthY + 4, 2.6, TONES.walnut.light) +
      dot(8, m.browY - 10, 3, TONES.walnut.light),
    where: 'skin',
  },
  mole: { art: (m) => dot(-33, m.mouthY, 2.6, TONES.walnut.dark), where: 'skin' },
  plaster: {
    // The scale of 1 has to be written out to reach the last argument, the turn.
    art: (m) => at(m.eyeX + 13, m.eyeY + 17, box(-11, -4.5, 22, 9, TONES.cream.dark, 4.5) + box(-4, -4.5, 8, 9, TONES.sand.dark), 1, -24),
    where: 'face',
  },
  dummy: { art: (m) => oval(0, m.mouthY, 12, 9, SKY) + dot(0, m.mouthY, 5, WHITE), where: 'face' },
  rings: {
    art: (m) => pair(oval(m.eyeX + 2, m.eyeY + 9, 15, 17, TONES.grey.dark, 'opacity=".7"')),
    where: 'skin',
  },
  longTongue: {
    // The sides end 42 below the mouth; the curve's control point at 52 pulls the tip down to 47.
    art: (m) =>
      path(`M-7 ${m.mouthY + 2} H7 L8 ${m.mouthY + 42} Q0 ${m.mouthY + 52} -8 ${m.mouthY + 42}Z`, RED) +
      line(`M0 ${m.mouthY + 6} V${m.mouthY + 36}`, TONES.red.dark, 2.4),
    where: 'face',
  },
  stitches: {
    art: (m, c) =>
      line(`M-44 ${m.noseY + 4} L-22 ${m.noseY + 18} M-36 ${m.noseY + 3} l-5 8 M-27 ${m.noseY + 8} l-5 8`, mix(c.skin, ROLE.ink, 0.6), 2.6),
    where: 'skin',
  },
  flowerPin: {
    // Five petals, 72 degrees apart, turn about the pin's centre. The yellow dot comes last to
    // cover the place where they meet.
    art: () => [0, 72, 144, 216, 288].map((a) => at(38, -82, oval(0, -6, 4.6, 6, PINK), 1, a)).join('') + dot(38, -82, 3.6, YELLOW),
    where: 'face',
  },
  // on a hood
  dogEars: {
    art: () =>
      line(BAND, TONES.walnut.base, 7) +
      pair(
        path('M26 -100C44 -112 66 -100 70 -74C74 -48 66 -30 56 -32C46 -34 50 -64 34 -80Q26 -90 26 -100Z', TONES.walnut.dark) +
          path('M40 -96C54 -98 62 -86 63 -70C64 -56 60 -44 57 -44C52 -48 54 -70 40 -86Z', TONES.walnut.base),
      ),
    where: 'face',
  },
  catEars: {
    art: () =>
      line(BAND, TONES.orange.dark, 7) +
      pair(path('M14 -104L40 -148L56 -84Q36 -104 14 -104Z', TONES.orange.dark) + path('M26 -107L39 -132L48 -96Q37 -106 26 -107Z', TONES.pink.light)),
    where: 'face',
  },
  bearEars: {
    // Three discs of shrinking radius, each centred 2 lower than the one before, so the rim is
    // thicker on top than below.
    art: () =>
      line(BAND, TONES.walnut.dark, 7) +
      pair(dot(41, -104, 21, TONES.walnut.dark) + dot(41, -102, 16, TONES.walnut.base) + dot(41, -100, 10, TONES.sand.base)),
    where: 'face',
  },
  /** A black nose, and the tongue out. */
  dogNose: {
    art: (m) =>
      path(`M1 ${m.mouthY + 1}H15Q17 ${m.mouthY + 21} 8 ${m.mouthY + 22}Q-1 ${m.mouthY + 21} 1 ${m.mouthY + 1}Z`, TONES.pink.dark) +
      line(`M8 ${m.mouthY + 5}V${m.mouthY + 14}`, TONES.pink.deep, 2) +
      path(
        `M-14 ${m.noseY - 6}Q0 ${m.noseY - 13} 14 ${m.noseY - 6}Q11 ${m.noseY + 7} 0 ${m.noseY + 9}Q-11 ${m.noseY + 7} -14 ${m.noseY - 6}Z`,
        ROLE.black,
      ) +
      oval(-4, m.noseY - 5, 4, 2, TONES.ink.light),
    where: 'face',
    isNose: true,
  },
  whiskers: {
    // Not the moustache function of the same name. The hairs start at x 18, clear of the nose,
    // which ends at 9.
    art: (m) =>
      pair(line(`M18 ${m.noseY}L58 ${m.noseY - 9}M18 ${m.noseY + 6}L60 ${m.noseY + 6}M18 ${m.noseY + 12}L56 ${m.noseY + 20}`, ROLE.ink, 4)) +
      path(
        `M-9 ${m.noseY - 5}Q0 ${m.noseY - 10} 9 ${m.noseY - 5}Q6 ${m.noseY + 4} 0 ${m.noseY + 6}Q-6 ${m.noseY + 4} -9 ${m.noseY - 5}Z`,
        TONES.pink.dark,
      ),
    where: 'face',
    isNose: true,
  },
  /** Makes a fox of anybody: ears, white cheeks and a nose. The mouth stays free for its moods. */
  fox: {
    // The white muzzle must precede the nose, or it would hide it. The cheeks mix fixed points
    // with `noseY`, so moving the nose far bends their inner edge.
    art: (m) =>
      FOX_EARS +
      pair(path(`M58 -34Q62 -8 38 4Q24 10 12 4Q22 ${m.noseY - 2} 34 ${m.noseY - 5}Q48 -28 58 -34Z`, TONES.white.light)) +
      oval(0, m.noseY + 1, 21, 13, TONES.white.light) +
      path(
        `M-12 ${m.noseY - 7}Q0 ${m.noseY - 12} 12 ${m.noseY - 7}Q9 ${m.noseY + 5} 0 ${m.noseY + 6}Q-9 ${m.noseY + 5} -12 ${m.noseY - 7}Z`,
        ROLE.black,
      ) +
      oval(-3, m.noseY - 5, 4, 2, TONES.ink.light),
    where: 'face',
    isNose: true,
  },
  foxEars: { art: () => FOX_EARS, where: 'face' },
  /** Makes a wolf of whoever wears a grey hood. */
  wolf: {
    // The ears are lined with the wearer's skin colour, and so is the rim: 18 wide to each side
    // against 13 for the nose, it leaves about 5 visible.
    art: (m, c) =>
      pair(path('M12 -104 L40 -156 L56 -88 Q36 -106 12 -104Z', TONES.grey.deep) + path('M25 -108 L39 -138 L47 -100 Q37 -108 25 -108Z', c.skin)) +
      // A rim, so that it can be told from dark glasses.
      oval(0, m.noseY - 1, 18, 14, c.skin) +
      path(
        `M-13 ${m.noseY - 7} Q0 ${m.noseY - 13} 13 ${m.noseY - 7} Q10 ${m.noseY + 7} 0 ${m.noseY + 8} Q-10 ${m.noseY + 7} -13 ${m.noseY - 7}Z`,
        ROLE.black,
      ) +
      oval(-4, m.noseY - 5, 4, 2, TONES.ink.light),
    where: 'face',
    isNose: true,
  },
} as const satisfies Record<string, Extra>;
export type ExtraName = keyof typeof EXTRAS;
