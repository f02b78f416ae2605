/*
 * Describes the level's icon as the troupe's father whitened, with a mop on pink; the fields after
 * the spread replace his own.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const white = { main: 'white', second: 'white', trim: 'white', legs: 'white' } as const;
export const icon: IconRecipe = {
  back: 'pink',
  who: { ...TROUPE.father, skin: 'ghost', hairColour: 'white', dyes: white },
  mood: 'happy',
  thing: 'mop',
};
