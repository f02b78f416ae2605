/*
 * Describes the level's icon: the girl, dressed for space, with a wok.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const astronaut = { ...TROUPE.girl, outfit: 'space', dyes: {}, extras: ['freckles', 'spaceHelmet'] } as const;

export const icon: IconRecipe = { back: 'ink', who: astronaut, mood: 'shocked', thing: 'wok' };
