/** A dark hall, a pink catwalk, and the motto of the evening. */

import { picture } from 'art';
import { rays } from 'art/components/ui/Rays';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, chance, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { violet, pink, ink, yellow, white, wood, walnut, grey } = TONES;

/**
 * The three rows of the crowd draw from this one source in turn, two values a head. Another row,
 * or another order of rows, therefore moves the heads drawn after it.
 */
const random = chance(7);
/**
 * A circle on a pair of shoulders that scale with it: they begin at its lower edge and end 3r
 * below its centre, 1.7r to each side. With r = 22 that is 66 down and 37.4 out.
 */
const head = (x: number, y: number, r: number, colour: string): Svg =>
  dot(x, y, r, colour) +
  path(`M${x - r * 1.7} ${y + r * 3}Q${x - r * 1.5} ${y + r} ${x} ${y + r}Q${x + r * 1.5} ${y + r} ${x + r * 1.7} ${y + r * 3}Z`, colour);
/**
 * Thirteen heads 62 apart, from -372 to 372 before the random shift, so the row runs beyond both
 * edges of the hall, which lie at -364 and 364.
 */
const row = (y: number, r: number, colour: string): Svg => times(13, (i) => head(-372 + i * 62 + random() * 16, y + random() * 14, r, colour));
/**
 * A beam 52 wide at the ceiling around x and 380 wide at the floor around to. cone(-250, -176)
 * lands between -366 and 14, around the bright oval at -176.
 */
const cone = (x: number, to: number): Svg => path(`M${x - 26} -900L${x + 26} -900L${to + 190} 440H${to - 190}Z`, pink.light, 'opacity=".16"');

/**
 * Painted from back to front: wall, crowd, catwalk, light. The rows grow from 22 to 31 as they
 * come nearer, each over the one behind, and the catwalk has to follow them because it covers the
 * heads in the middle.
 */
export const hall = flat(
  box(-364, -900, 728, 1800, ink.deep) +
    times(9, (i) => box(-364 + i * 82, -900, 41, 1040, ROLE.inside)) +
    row(-40, 22, violet.deep) +
    row(20, 26, ink.dark) +
    row(96, 31, ROLE.inside) +
    path('M-96 60H96L420 900H-420Z', pink.deep) +
    path('M-88 60H88L396 900H-396Z', pink.dark) +
    path('M-60 60H60L330 900H-330Z', pink.base) +
    cone(-250, -176) +
    cone(250, 176) +
    oval(-176, 436, 176, 44, white.light, 'opacity=".35"') +
    oval(176, 436, 176, 44, white.light, 'opacity=".35"'),
);

/**
 * The plate is 380 by 96 around the origin, the size of the node "motto" in scene.tsx. The words
 * come last, or the dark inner box would cover them.
 */
const sign = (words: Svg): Svg => box(-190, -48, 380, 96, violet.dark, 26) + box(-182, -42, 364, 82, ink.deep, 22) + words;
const neon = { fill: yellow.light, rim: pink.dark, rimWidth: 10 };
export const motto = picture(sign(write(0, 0, '100%纯天然', { size: 54, ...neon })));
/**
 * Six full characters at size 50 take about 300 of the 364 units inside the frame.
 */
export const honest = picture(sign(write(0, 0, '差不多纯天然', { size: 50, ...neon })));

export const flash = flat(dot(0, 0, 44, white.light, 'opacity=".3"') + path('M0 -46L8 -8L46 0L8 8L0 46L-8 8L-46 0L-8 -8Z', white.light));

/** Nothing else is left to wear. */
export const barrel = picture(
  line('M-40 -230L-36 -160M40 -230L36 -160', wood.deep, 9) +
    path('M-66 -176Q-84 -110 -66 -40Q0 -24 66 -40Q84 -110 66 -176Q0 -160 -66 -176Z', walnut.base) +
    times(4, (i) => line(`M${-36 + i * 24} -166Q${-46 + i * 31} -106 ${-36 + i * 24} -34`, walnut.dark, 4)) +
    line('M-72 -150Q0 -134 72 -150M-72 -66Q0 -50 72 -66', grey.dark, 12),
);
/** The same hall with all its lamps on. */
export const gala = flat(
  box(-364, -900, 728, 1800, violet.dark) +
    at(0, -40, rays(900, pink.light, 16, 0.34)) +
    path('M-364 60H364V900H-364Z', pink.dark) +
    path('M-220 60H220L420 900H-420Z', pink.base) +
    oval(0, 330, 230, 50, white.light, 'opacity=".4"'),
);
