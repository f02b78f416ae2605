/*
 * Draws the level's icon: the same baby twice, smug under horns and happy under a halo.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const baby = { ...TROUPE.boy, age: 'baby', hair: 'tuft', outfit: 'romper' } as const;

export const icon: IconRecipe = { back: 'lime', who: { ...baby, hat: 'horns' }, mood: 'smug', and: { who: { ...baby, hat: 'halo' }, mood: 'happy' } };
