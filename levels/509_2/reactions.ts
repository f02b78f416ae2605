import type { Cue } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** She wants money, not an empty bowl. */
const scowls: Cue = { who: 'cook', mood: 'angry', strikes: 'crossed' };

export const refusals: Answers = {
  cook: [scowls],
  stall: [scowls],
  captain: [{ who: 'captain', mood: 'love', strikes: 'offer' }],
};
