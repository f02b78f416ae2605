/*
 * Describes the icon: the camping father, and beside him his double, hatless and with fox
 * features.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const camping = { ...TROUPE.father, outfit: 'checked', hat: 'cap', dyes: { trim: 'forest' } } as const;

export const icon: IconRecipe = {
  back: 'forest',
  light: 'night',
  who: camping,
  pose: 'hips',
  and: { who: { ...camping, hat: null, extras: ['fox'] }, mood: 'shy', pose: 'hips' },
};
