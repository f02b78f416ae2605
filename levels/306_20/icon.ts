/*
 * Describes the level's icon as plain data: the charmer in fur, with a sleeping bear.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'violet', who: inCostume('charmer', 'fur'), mood: 'smug', pose: 'hips', thing: 'bear', look: 'sleeps' };
