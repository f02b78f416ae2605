/*
 * Describes the icon: the troupe's zombie, with DRESSED spread last so that its fields win.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { DRESSED } from './drawings';

export const icon: IconRecipe = { back: 'farm', who: { ...TROUPE.zombie, ...DRESSED }, mood: 'happy', prop: 'alarm-clock' };
