import type { IconRecipe } from 'art/icons/icon';

const CAMPING = { outfit: 'checked', hat: 'cap' } as const;

export const icon: IconRecipe = { back: 'forest', who: 'father', mood: 'calm', thing: 'bonfire' };
