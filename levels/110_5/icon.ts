/*
 * Describes the level's icon: both parents keep their TROUPE entries except for hat, outfit and
 * dyes, which are spread last and therefore win.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const sunny = { ...TROUPE.father, hat: 'straw', outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow' } } as const;
const snowy = { ...TROUPE.mother, hat: 'beanie', outfit: 'coat', dyes: { main: 'sky', second: 'white', trim: 'red' } } as const;

export const icon: IconRecipe = { back: 'beach', who: sunny, mood: 'laughing', and: { who: snowy, mood: 'angry', pose: 'hips' } };
