/*
 * Describes the level's icon: the mother as a worker with a drill.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'red', who: inCostume('mother', 'worker'), mood: 'smug', pose: 'hips', thing: 'drill' };
