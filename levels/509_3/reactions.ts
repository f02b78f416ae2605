import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { opening } from './lines';

export const opened: Reaction = [{ who: 'snorer', clip: 'fadeOut', sound: '300_ef_open_cabinet' }];

/** A horrible monster comes out, sees who laughs at it, and is ashamed. */
export const ashamed: Reaction = [
  { who: 'lump', shown: false },
  { who: 'fluff', shown: true, sound: 'lv509_3_roar' },
  { who: 'fluff', to: { x: -60, y: 10, scale: 2 }, seconds: 1 },
  { who: 'fluff', to: { opacity: 0 } },
];

export const refusals: Answers = {
  /** Once it is his cradle, he gets whatever is put there. */
  pumpkin: [{ who: 'baby', mood: 'stuffed', sound: 'lv509_3_baby' }],
  ghost: [
    [
      { who: 'ghost', feels: 'shocked', to: { opacity: 110 }, seconds: 0.3 },
      { who: 'ghost', mood: 'shy', to: { opacity: 255 }, seconds: 0.3 },
    ],
  ],
  monster: [{ who: 'snorer', clip: 'shake', sound: 'lv509_3_snore' }],
};
/** The last bill is for a hug, and these two are the first one thinks of. */
const hug: Reaction = [{ who: 'ghost', feels: 'shy', says: opening.hug }];
export const refusalsOfHug: Answers = { ...refusals, ghost: [hug], pumpkin: [hug] };
