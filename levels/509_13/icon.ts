/*
 * Describes the icon as data: a happy zombie with an alarm clock.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'graveyard', light: 'morning', who: 'zombie', mood: 'happy', prop: 'alarm-clock' };
