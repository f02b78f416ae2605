import type { IconRecipe } from 'art/icons/icon';
import { PRINCESS, trainers } from './drawings';

const raised = { ...PRINCESS, outfit: 'palaceRaised' } as const;

export const icon: IconRecipe = {
  back: 'yellow',
  who: raised,
  pose: 'curtsy',
  and: { who: { ...raised, sewn: trainers }, mood: 'winking', pose: 'curtsy' },
};
