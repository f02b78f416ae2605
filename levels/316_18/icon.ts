import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'snow', who: 'grandpa', mood: 'smug', hold: { L: 'alarm-clock' }, pose: 'offer' };
