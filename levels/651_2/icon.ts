import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'beach', prop: 'snowman' };
