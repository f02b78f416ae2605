/*
 * Describes the level's icon: the granny asleep, in the gown she wears in bed.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';
import { GOWN } from './beauty';

export const icon: IconRecipe = { back: 'violet', who: inCostume('granny', 'palace', GOWN), mood: 'asleep', prop: 'alarm-clock' };
