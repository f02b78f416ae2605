/*
 * Describes the icon as plain data: a dizzy heroine in fur, a hot pot, snow behind.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'snow', who: inCostume('heroine', 'fur', { hat: 'beanie' }), mood: 'dizzy', thing: 'hotPot' };
