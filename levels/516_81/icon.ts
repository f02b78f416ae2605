import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { moon } from './drawings';

export const icon: IconRecipe = { back: 'violet', who: { ...TROUPE.charmer, ...moon(0) }, mood: 'stuffed' };
