/*
 * Describes the icon: the charmer, smug and hands on hips, with a framed sock. His troupe entry is
 * spread first, so `sewn` here replaces any he brings along. The frame measures 126 by 162 with
 * its edge, then shrinks to 0.78.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TONES } from 'art/palette';
import { at, box, line, path } from 'art/svg';
import { TROUPE } from 'art/troupe';
import { frameArt } from './drawings';

const { green, orange, yellow, lime, cream } = TONES;
const sock =
  path('M-26 -46H20V4Q24 14 44 20Q58 34 42 46H-4Q-28 40 -26 16Z', green.base) +
  path('M30 14L44 20Q58 34 42 46H24Q20 28 30 14Z', orange.base) +
  box(-31, -54, 56, 18, yellow.base, 5) +
  [-14, 10].map((x) => line(`M${x} -62q9 -9 0 -18t0 -14`, lime.dark, 6)).join('');

/** 《另一只呢》 */
export const icon: IconRecipe = {
  back: 'living-room',
  light: 'evening',
  who: {
    ...TROUPE.charmer,
    sewn: [{ bone: 'root', art: at(84, -204, frameArt(96, 132, cream.light, 15) + at(-6, 12, sock, 0.86), 0.78), isHigh: true }],
  },
  mood: 'smug',
  pose: 'hips',
};
