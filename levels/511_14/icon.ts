import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'underground', who: 'ghost', mood: 'scared', pose: 'hide', prop: 'bubble-tea' };
