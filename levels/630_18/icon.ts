/*
 * Describes the icon: granny as a passerby, by night at the palace.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { PASSERBY } from './drawings';

/**
 * PASSERBY is spread last, so its fields replace granny's.
 */
export const icon: IconRecipe = { back: 'palace', light: 'night', who: { ...TROUPE.granny, ...PASSERBY }, mood: 'cheeky', prop: 'steaming-bowl' };
