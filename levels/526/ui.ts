/** What lies around the planet. */

import { picture } from 'art';
import { badge } from 'art/components/ui/badge';
import { ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, chance, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, orange, red, yellow, cream, grey, ink, violet, walnut, sky, pink, blue } = TONES;

const random = chance(21);
/**
 * Each star draws four times in a fixed order: x, y, radius. Y counts downwards here, so the field
 * reaches 800 up but only 500 down.
 */
export const stars = flat(times(34, () => dot(-350 + random() * 700, -800 + random() * 1300, 2 + random() * 4, white.light, 'opacity=".9"')));

/**
 * The shade begins 6 above the bar and shows as a soft rim along its top.
 */
export const shelf = flat(
  box(-420, -118, 840, 560, ROLE.shade, 46, 'opacity=".14"') + box(-420, -112, 840, 560, ROLE.bar, 46) + box(-420, -112, 840, 12, ROLE.barLight),
);
/**
 * The edge lies lower than the paper, so 6 of it stay visible below, as thickness.
 */
export const card = flat(box(-63, -54, 126, 116, ROLE.paperEdge, 22) + box(-63, -58, 126, 114, ROLE.paper, 22));
/**
 * `i % 3` is 0 for the first and last toe, which sit lower than the two in the middle.
 */
const paw: Svg = oval(0, 12, 22, 17, pink.base) + [-24, -9, 9, 24].map((x, i) => oval(x, i % 3 ? -17 : -6, 8.5, 11, pink.base)).join('');
/**
 * 120 high, from -58 to 62, to cover the paper together with the edge below it.
 */
export const locked = flat(box(-63, -58, 126, 120, ROLE.barEdge, 22, 'opacity=".82"') + paw);
export const video = flat(badge('video'));

/**
 * Thin at the left, about 16 high, and 44 at the right. Track, tail and the cut for the stripes
 * share it, so they keep fitting when it changes.
 */
const TAIL = 'M-204 0Q-206 -7 -196 -8Q0 -16 180 -22Q210 -20 210 0Q210 20 180 22Q0 16 -196 8Q-206 7 -204 0Z';
/**
 * Half of the stroke lies outside the outline and still frames the tail when it is full.
 */
export const track = flat(path(TAIL, ROLE.barField, `stroke="${ROLE.bar}" stroke-width="12" stroke-linejoin="round"`));
/**
 * The last of the nine stripes ends at 167, just before the pale tip at 172. `cut` trims both to
 * the outline.
 */
export const tail = flat(
  path(TAIL, orange.base) + cut(TAIL, times(9, (i) => box(-150 + i * 38, -30, 13, 60, orange.dark)) + box(172, -30, 50, 60, cream.light)),
);
export const pill = flat(box(-136, -28, 272, 58, ROLE.paperEdge, 29) + box(-136, -32, 272, 58, ROLE.paper, 29));

/** As wide as the screen. */
export const sneeze = flat(
  times(18, (i) => at(0, 0, path('M-18 -214L0 -560L18 -214Z', white.light), 1, i * 20)) +
    write(0, 0, '阿嚏！', { size: 230, fill: red.base, rim: white.light, rimWidth: 46 }),
);

const CANOPY = 'M-120 0Q-120 -110 0 -114Q120 -110 120 0Q98 -16 72 0Q36 -18 0 0Q-36 -18 -72 0Q-98 -16 -120 0Z';
/**
 * The cords come first so that the canopy hides their upper ends. Its stripes overshoot the
 * outline above and below and are cut back to it.
 */
export const parachute = picture(
  line('M-112 0L-8 120M112 0L8 120M-56 0L-6 120M56 0L6 120', grey.deep, 3.5) +
    path(CANOPY, red.base) +
    cut(CANOPY, path('M-72 4Q-60 -100 0 -118Q60 -100 72 4Z', yellow.base) + path('M-30 4Q-24 -90 0 -118Q24 -90 30 4Z', red.base)),
);

/** The planet's pest, with moustache and briefcase. */
export const flea = picture(
  pair(line('M34 6Q76 -18 84 30M30 26Q66 20 66 54M20 40Q40 50 40 74', walnut.dark, 9)) +
    path('M-52 10Q-56 -44 0 -46Q56 -44 52 10Q44 64 0 66Q-44 64 -52 10Z', walnut.dark) +
    path('M-46 6Q-48 -38 0 -40Q46 -38 42 6Q34 54 0 56Q-38 54 -46 6Z', walnut.base) +
    line('M-34 30Q0 42 36 30M-28 46Q0 56 28 46', walnut.deep, 5) +
    line('M-20 -92Q-30 -124 -48 -120M20 -92Q30 -124 48 -120', walnut.dark, 6) +
    at(0, -46, face('boss', 'smug', 104)) +
    at(84, 54, box(-24, -14, 48, 36, ink.dark, 6) + line('M-9 -14v-8h18v8', ink.dark, 5) + box(-4, -2, 8, 9, yellow.base, 2)),
);
/** The plan lies over his face. */
export const idler = picture(
  box(-104, 26, 208, 44, violet.base, 20) +
    at(-34, 4, face('boss', 'asleep', 110), 1, -70) +
    at(-40, -20, path('M-58 -26L52 -36L62 28L-50 36Z', blue.base) + line('M-36 -8L34 -14M-34 10L20 6M-8 -22L0 26', sky.light, 5), 1, -6) +
    write(66, -56, 'Zzz', { size: 40, fill: violet.dark }),
);
