import type { Answers } from 'kits/story/StoryLevel';

export const refusals: Answers = {
  cook: [{ who: 'cook', mood: 'angry', strikes: 'crossed' }],
  captain: [{ who: 'captain', mood: 'love', strikes: 'offer' }],
};
