/*
 * Icon recipe: the teacher's look, with DUMPLING spread last so that it wins.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { DUMPLING } from './drawings';

export const icon: IconRecipe = { back: 'orange', who: { ...TROUPE.teacher, ...DUMPLING }, mood: 'scared', pose: 'carry' };
