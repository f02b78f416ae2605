/*
 * Builds the icon from the laughing neighbour, with the same frost and icicle that she wears in
 * the level, and two tilted boards sewn to her root bone, not to an arm.
 */
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { inCostume } from 'art/troupe';
import { boardArt } from './boards';
import { frosted, icicle } from './drawings';

const barricade = at(0, -104, boardArt('socks'), 0.9, -4) + at(4, -50, boardArt('towel'), 0.9, 3);

export const icon: IconRecipe = {
  back: 'snow',
  light: 'night',
  who: inCostume('neighbour', 'coat', {
    hat: null,
    sewn: [
      { bone: 'fringe', art: frosted, isHigh: true },
      { bone: 'nose', art: icicle, isHigh: true },
      { bone: 'root', art: barricade, isHigh: true },
    ],
  }),
  mood: 'laughing',
  pose: 'wave',
};
