import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'charmer', mood: 'smug', pose: 'hips', prop: 'bear' };
