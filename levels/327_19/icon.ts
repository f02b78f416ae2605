import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', who: 'girl', mood: 'happy', prop: 'dog' };
