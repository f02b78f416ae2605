/*
 * Describes the level's icon; age and hat come after the spread, so they win over TROUPE.boss.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'office', who: { ...TROUPE.boss, age: 'baby', hat: 'horns' }, mood: 'furious', prop: 'baby-bottle' };
