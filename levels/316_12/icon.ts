import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'palace', light: 'evening', who: 'boss', mood: 'shocked', thing: 'hen', look: 'sits' };
