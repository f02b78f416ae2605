/*
 * An angry granny in a kitchen beside the troupe's boy, shy, his hat replaced by a bowl.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'kitchen', who: 'granny', mood: 'angry', and: { who: { ...TROUPE.boy, hat: 'bowl' }, mood: 'shy' } };
