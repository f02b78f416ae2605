import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

export const opened: Reaction = [
  ...['pause', 'steam'].map((who) => ({ who, shown: false })),
  { who: 'counter', shown: true },
  { who: 'stall', look: 'open', sound: 'lv509_1_shutter', meanwhile: true },
  { who: 'eater', shown: true, clip: 'jelly' },
];

export const refusals: Answers = {
  /** Only as long as the sign hangs there is anybody behind it. */
  clerk: [{ who: 'pause', clip: 'shake', sound: 'lv509_1_eat' }],
  payer: [{ who: 'payer', mood: 'angry', strikes: 'hide' }],
};
