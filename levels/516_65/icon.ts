/*
 * Shows the heroine on teal; DIVER is spread last, so its fields win over hers.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { DIVER } from './drawings';

export const icon: IconRecipe = { back: 'teal', who: { ...TROUPE.heroine, ...DIVER }, mood: 'stuffed', thing: 'rubberDuck' };
