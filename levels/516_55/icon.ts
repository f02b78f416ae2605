/*
 * Describes the icon's figure; mother is spread first so that the boss's looks replace hers.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const boss = { ...TROUPE.mother, hair: 'crew', hairColour: 'black', beard: 'moustache', outfit: 'suit', dyes: { main: 'navy' } } as const;

export const icon: IconRecipe = { back: 'office', who: boss, mood: 'smug', prop: 'briefcase' };
