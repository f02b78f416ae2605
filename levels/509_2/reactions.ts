import type { Cue } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { owed } from './lines';

/** She wants money, not an empty bowl; angry she is anyway. */
const scowls: Cue = { who: 'cook', mood: 'angry', strikes: 'crossed', says: owed.empty };

export const refusals: Answers = {
  cook: [scowls],
  stall: [scowls],
  captain: [{ who: 'captain', mood: 'love', strikes: 'offer' }],
};
