import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'bathroom', who: 'boy', mood: 'laughing', prop: 'soap' };
