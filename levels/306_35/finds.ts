/** What each find says, and whose face it changes. */
import type { Finds } from 'kits/find/FindLevel';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

const HER = 'stall/her';
const ZOMBIE = 'guide/nanzhu2';
const SELLER = 'friend/nanguimi2';

export const finds: Finds = {
  1: { who: 'stall/seller', mood: 'winking' },
  2: { who: 'stall/seller', mood: 'shy' },
  3: { who: 'stall/seller', mood: 'cheeky' },
  4: { who: 'stall/seller', mood: 'scared' },
  5: { who: 'stall/seller', mood: 'stuffed' },
  6: { who: 'suspect', mood: 'shy' },
  7: { who: 'suspect', mood: 'cheeky' },
  8: { who: 'suspect', mood: 'stuffed' },
  9: { who: 'suspect', mood: 'scared' },
  10: { who: 'suspect', mood: 'shocked' },
  11: { who: 'friend/nanzhu2', mood: 'sad' },
  12: { who: 'friend/nanzhu2', mood: 'sleepy' },
  13: { who: 'friend/nanzhu2', mood: 'happy' },
  14: { who: 'friend/nanzhu2', mood: 'love' },
  15: { who: 'friend/nanzhu2', mood: 'scared' },
};
export const remarks = {
  1: [HER, lines.photos],
  2: [HER, lines.ticket],
  3: [HER, lines.bow],
  4: [HER, lines.notice],
  5: [HER, lines.prints],
  6: [ZOMBIE, lines.flippers],
  7: [ZOMBIE, lines.badge],
  8: [ZOMBIE, lines.snorkel],
  9: [ZOMBIE, lines.salad],
  10: [ZOMBIE, lines.alarm],
  11: [SELLER, lines.green],
  12: [SELLER, lines.coffin],
  13: [SELLER, lines.arms],
  14: [SELLER, lines.patch],
  15: [SELLER, lines.slip],
} as const;

/** It opens one eye, and shuts it again. */
const peeps = (scene: string) =>
  [
    { who: `${scene}/island/body/head`, look: 'peeps', wait: 0.8 },
    { who: `${scene}/island/body/head`, look: 'asleep' },
  ] as const;
export const asides: Answers = {
  'offer/island/body/head/asleep': [peeps('offer')],
  'stall/island/body/head/asleep': [peeps('stall')],
  'guide/island/body/head/asleep': [peeps('guide')],
  'friend/island/body/head/asleep': [peeps('friend')],
  banner: [{ who: 'offer/her', says: lines.sand }],
  suitcase: [
    [
      { who: 'suitcase', look: 'bursting', how: 'jelly', wait: 1 },
      { who: 'suitcase', look: 'shut', how: 'jelly' },
    ],
  ],
  suspect: [{ who: 'suspect', mood: 'winking', clip: 'jelly' }],
  'friend/nanzhu2': [{ who: 'friend/nanzhu2', strikes: 'bowTo' }],
};
