/*
 * Describes the level's icon: the crying cloud in sports costume, with an onion.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';
import { clouds } from './cloud';

export const icon: IconRecipe = { back: 'sky', who: inCostume('charmer', 'sport', clouds.full), mood: 'crying', prop: 'onion' };
