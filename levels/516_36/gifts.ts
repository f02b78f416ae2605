/** All that the sea brings, in the order in which it comes. */

import { held } from 'art/figure';
import type { Gift } from 'kits/share/PairAssign';
import type { Cue, Reaction } from 'kits/story/cues';
import { lines } from './lines';

/**
 * Puts the staging in front of the teacher's line, then sets her mood back to happy, whichever
 * mood she spoke in. With 'ticket' that makes three cues: jp pops in, she says the line laughing,
 * she is happy.
 */
const teacher = (line: keyof typeof lines, mood: 'love' | 'laughing' | 'happy' | 'smug', does: Reaction = []): Reaction => [
  ...does,
  { who: 'teacher', mood, says: lines[line] },
  { who: 'teacher', mood: 'happy' },
];
/**
 * Same order for the mermaid. Whatever has to outlast her line must be added after this, as
 * noodles does: hold is set to null last, so the bowl stays in her hand while she speaks.
 */
const mermaid = (line: keyof typeof lines, mood: 'love' | 'laughing' | 'shocked' | 'crying', does: Reaction = []): Reaction => [
  ...does,
  { who: 'mermaid', mood, says: lines[line] },
  { who: 'mermaid', mood: 'happy' },
];
/**
 * Both figures have a child named smog, so the path has to name its owner. The cloud runs for 0.8
 * seconds, but only 0.2 are waited for: what follows changes her while the cloud is still there.
 */
const puffs = (who: 'teacher' | 'mermaid'): Reaction => [
  { who: `${who}/smog`, clip: 'puffs', sound: 'lv516_36_smog', meanwhile: true },
  { wait: 0.2 },
];

/**
 * The ball must fade in first, because its clip flies doesn't show it. `how` is spread last and
 * supplies the movement, jump or kick; after 0.3 seconds the ball leaves, and the line is spoken
 * during its flight.
 */
const shoots = (line: keyof typeof lines, how: Cue): Reaction =>
  mermaid(line, 'laughing', [
    { who: 'guifu', clip: 'fadeIn' },
    { who: 'mermaid', sound: 'lv516_36_kick', meanwhile: true, ...how },
    { wait: 0.3 },
    { who: 'guifu', clip: 'flies', meanwhile: true },
  ]);
/** The ball, as long as she has no feet. */
export const slaps = shoots('fin', { does: 'jump' });

/**
 * `for` is the number of the role that takes the gift: 1 is the teacher, 2 the mermaid. `tempts`
 * belongs to the other one, as with the shoes, which are for 2 while the teacher comments on them.
 * Scene.tsx types its drawings by these keys, so a new gift doesn't compile until it has a drawing
 * there.
 */
export const gifts = {
  menu: { for: 2, does: mermaid('menu', 'love', [{ who: 'gzt', clip: 'popIn', sound: 'lv516_36_star' }]) },
  phone: { for: 2, does: mermaid('phone', 'laughing', [{ who: 'gwd', clip: 'fadeIn', sound: 'lv516_36_star' }]) },
  ticket: { for: 1, does: teacher('ticket', 'laughing', [{ who: 'jp', clip: 'popIn', sound: 'lv516_36_star' }]) },
  noodles: {
    for: 2,
    does: [
      ...mermaid('noodles', 'crying', [
        ...puffs('mermaid'),
        { who: 'mermaid', wears: { hair: 'ponytail', hold: { L: held('steaming-bowl', 110) } } },
      ]),
      { who: 'mermaid', hold: null },
    ],
  },
  shoes: {
    for: 2,
    does: mermaid('shoes', 'laughing', [
      { who: 'mermaid', costume: 'tracksuit', wears: { extras: [], shoes: 'sneaker', dyes: { shoes: 'red' } }, clip: 'jelly' },
      { who: 'mermaid/coat', clip: 'popIn', meanwhile: true },
      { who: 'mermaid', does: 'jump', meanwhile: true },
    ]),
    tempts: [
      { who: 'saoba', clip: 'popIn' },
      { who: 'teacher', feels: 'bored', says: lines.keepsShoes },
    ],
  },
  ball: { for: 2, does: shoots('ball', { strikes: 'kick' }) },
  octopus: { for: 1, does: teacher('octopus', 'love', [{ who: 'man', clip: 'popIn', sound: 'lv516_36_bubbles' }]) },
  book: { for: 1, does: teacher('book', 'smug', [{ who: 'bg', clip: 'popIn', sound: 'lv516_36_star' }]) },
  shell: {
    for: 1,
    does: [
      ...teacher('shell', 'love', [{ who: 'conch', clip: 'popIn', sound: 'lv516_36_bubbles' }]),
      { who: 'conch', clip: 'popOut', meanwhile: true },
      { who: 'kept', clip: 'popIn' },
    ],
  },
  flower: { for: 2, does: mermaid('flower', 'love', [{ who: 'hua', clip: 'popIn', sound: 'lv516_36_star' }]) },
  tail: {
    for: 1,
    does: teacher('tail', 'laughing', [
      { who: 'tailWish', clip: 'popOut', meanwhile: true },
      { who: 'teacher', adds: ['wineTail'], wears: { shoes: 'none' }, clip: 'jelly', sound: 'lv516_36_slap' },
      { who: 'teacher/xl', clip: 'popIn' },
    ]),
  },
  bowl: {
    for: 1,
    does: teacher('bowl', 'happy', [...puffs('teacher'), { who: 'teacher', adds: ['fishbowl'], sound: 'lv516_36_bubbles' }]),
    tempts: [
      { who: 'hzp', clip: 'popIn' },
      { who: 'mermaid', mood: 'love', says: lines.keepsBowl },
      { who: 'mermaid', mood: 'happy' },
    ],
  },
} satisfies Record<string, Gift>;

/**
 * The keys are the names of the role nodes in the scene. Each has two reactions with the same
 * words, the second one crosser than the first.
 */
export const refusals = {
  role1: [
    { who: 'teacher', mood: 'angry', strikes: 'block', says: lines.fromLand, sound: 'lv516_36_tick' },
    { who: 'teacher', mood: 'furious', strikes: 'shrug', says: lines.fromLand, sound: 'lv516_36_tick' },
  ],
  role2: [
    { who: 'mermaid', mood: 'angry', strikes: 'block', says: lines.fromSea, sound: 'lv516_36_slap' },
    { who: 'mermaid', mood: 'furious', strikes: 'shrug', says: lines.fromSea, sound: 'lv516_36_slap' },
  ],
} satisfies Record<string, Reaction>;
