/*
 * Composes the level's icon: a furious bear and a fox on snow.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { apron } from './drawings';

/**
 * Matches BEAR in people.tsx; change both together.
 */
const bear = { ...TROUPE.mother, outfit: 'fur', extras: ['bearEars'], sewn: [{ bone: 'chest', art: apron }] } as const;

export const icon: IconRecipe = { back: 'snow', who: bear, mood: 'furious', pose: 'hips', thing: 'fox' };
