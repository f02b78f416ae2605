import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'classroom', who: 'boss', mood: 'sleepy', pose: 'sit', thing: 'mouse' };
