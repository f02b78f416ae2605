/*
 * Describes the level's icon as data: the boy of the troupe with the mouse's look added.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { mouse } from './mouse';

/**
 * The look is spread last, so its extras replace any the boy has.
 */
export const icon: IconRecipe = { back: 'red', who: { ...TROUPE.boy, ...mouse }, mood: 'scared', pose: 'plead', prop: 'cat-face' };
