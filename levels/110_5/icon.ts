import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'beach', who: 'father', mood: 'laughing', and: { who: 'mother', mood: 'angry' }, prop: 'luggage' };
