/*
 * Shows the heroine as the tree: TREE is spread last and overrides her own look.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { TREE } from './drawings';

export const icon: IconRecipe = { back: 'red', who: { ...TROUPE.heroine, ...TREE }, mood: 'angry' };
