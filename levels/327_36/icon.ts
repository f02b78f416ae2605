/*
 * Builds the level's icon; MERMAID is spread last, so its fields replace granny's.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { MERMAID } from './seals';

export const icon: IconRecipe = { back: 'sky', who: { ...TROUPE.granny, ...MERMAID }, mood: 'angry', pose: 'hips', thing: 'seal' };
