import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'charmer', mood: 'smug', prop: 'full-moon' };
