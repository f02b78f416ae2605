import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'blue', who: 'girl', mood: 'cheeky', pose: 'crossed', prop: 'roll-of-paper' };
