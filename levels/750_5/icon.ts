/*
 * Describes the level's icon as plain data: backdrop, figure, mood and thing.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'mountain', who: 'granny', mood: 'laughing', thing: 'airdrop' };
