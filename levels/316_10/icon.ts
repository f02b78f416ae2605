/*
 * Describes the icon as data: the angry sergeant, with the colours of SERGEANT except for the
 * shoes.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'park',
  who: {
    ...TROUPE.boy,
    age: 'baby',
    outfit: 'romper',
    hat: 'police',
    extras: ['dummy'],
    dyes: { main: 'forest', second: 'amber', trim: 'amber', legs: 'forest' },
  },
  mood: 'angry',
  prop: 'teddy-bear',
};
