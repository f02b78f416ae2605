/** What each find says, and whose face it changes. */
import type { MoodName } from 'art/figure';
import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

const HER = 'stall/her';
const ZOMBIE = 'guide/nanzhu2';
const SELLER = 'friend/nanguimi2';
const HELPER = 'friend/him/nanzhu2';

/** Who is accused, how he takes it, and in what mood the other one says so. */
const told = (accused: string, his: MoodName, who: string, mood: MoodName): Finds[number] => [
  { who: accused, mood: his, meanwhile: true },
  { who, mood },
];
export const finds: Finds = {
  1: told('stall/seller', 'winking', HER, 'puzzled'),
  2: told('stall/seller', 'shy', HER, 'shocked'),
  3: told('stall/seller', 'cheeky', HER, 'smug'),
  4: told('stall/seller', 'scared', HER, 'angry'),
  5: told('stall/seller', 'stuffed', HER, 'scared'),
  6: told('suspect', 'shy', ZOMBIE, 'bored'),
  7: told('suspect', 'cheeky', ZOMBIE, 'puzzled'),
  8: told('suspect', 'stuffed', ZOMBIE, 'smug'),
  9: told('suspect', 'scared', ZOMBIE, 'shy'),
  10: told('suspect', 'shocked', ZOMBIE, 'shocked'),
  11: told(HELPER, 'sad', SELLER, 'smug'),
  12: told(HELPER, 'sleepy', SELLER, 'furious'),
  13: told(HELPER, 'happy', SELLER, 'angry'),
  14: told(HELPER, 'love', SELLER, 'bored'),
  15: told(HELPER, 'scared', SELLER, 'scared'),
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

/** Wherever a finger meets it, it opens one eye and shuts it again. */
const peeps = (scene: string): Answers => {
  const body = `${scene}/island/body`;
  const cue: Cue = { who: `${body}/head`, seems: 'peeps', wait: 0.8 };
  return { [`${body}/head/asleep`]: [cue], [`${body}/shell`]: [cue] };
};
/** Whom does she believe? A finger on somebody is no answer yet, but shows where it is. */
const asks = (who: string, answer: number, cue: Cue): Reaction => [
  { who, ...cue, meanwhile: true },
  { who: `trusts/${answer}`, clip: 'jelly' },
];
const tempts = [asks('doubt/seller', 0, { mood: 'winking', clip: 'jelly' })];
export const asides: Answers = {
  'doubt/seller': tempts,
  'doubt/tickets': tempts,
  'doubt/zombie': [asks('doubt/zombie', 1, { strikes: 'bow' })],
  // They stand before the island, which would answer for them.
  'offer/seller': [{ who: 'offer/seller', mood: 'winking', clip: 'jelly' }],
  'offer/zombie': [{ who: 'offer/zombie', strikes: 'bow' }],
  'offer/her': [{ who: 'offer/her', strikes: 'tipHat' }],
  ...peeps('offer'),
  ...peeps('stall'),
  ...peeps('guide'),
  ...peeps('friend'),
  // Caught, it shuts it.
  'doubt/island/body': [{ who: 'doubt/island/body/head', seems: 'asleep', wait: 0.8 }],
  banner: [{ who: 'offer/her', says: lines.sand }],
  suitcase: [{ who: 'suitcase', seems: 'bursting', how: 'jelly', wait: 1 }],
  grin: [{ who: 'suspect', mood: 'winking', clip: 'jelly' }],
  [HELPER]: [
    [
      { who: 'him', to: { angle: 11 }, seconds: 0.4, ease: 'sineOut', wait: 0.6 },
      { who: 'him', to: { angle: 0 }, seconds: 1.4, ease: 'sineInOut' },
    ],
  ],
};
