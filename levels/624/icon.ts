/*
 * Builds the icon from the heroine in costume, with the cat rope stretched to 300 instead of its
 * usual 210.
 */
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { inCostume } from 'art/troupe';
import { ropeArt } from './ropes';

const cat = at(84, -286, ropeArt('cat', 300), 0.92);

export const icon: IconRecipe = {
  back: 'forest',
  who: inCostume('heroine', 'palace', { hair: 'pixie', hat: 'crown', sewn: [{ bone: 'root', art: cat, isHigh: true }] }),
  mood: 'shocked',
  pose: 'hips',
};
