/*
 * Builds the icon's recipe: a boy as a dog and a girl as a cat before a bathroom, both dressed by
 * one fur helper that takes the two colours.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const fur = (main: 'brown' | 'orange', hairColour: `#${string}`) =>
  ({ outfit: 'fur', dyes: { main, second: 'cream', legs: main }, hair: 'hood', hairColour }) as const;

export const icon: IconRecipe = {
  back: 'bathroom',
  who: { ...TROUPE.boy, ...fur('brown', '#ae6e42'), extras: ['dogEars', 'dogNose', 'boneTag'] },
  mood: 'laughing',
  and: { who: { ...TROUPE.girl, ...fur('orange', '#ff9f43'), extras: ['catEars', 'whiskers', 'catBell'] }, mood: 'smug' },
};
