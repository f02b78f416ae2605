import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'boy', mood: 'laughing', pose: 'cheer', prop: 'poultry-leg' };
