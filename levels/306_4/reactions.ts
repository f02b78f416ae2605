import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** With each find the owner of the place learns what it is like. */
export const MOODS: readonly NonNullable<Cue['mood']>[] = [
  'bored',
  'puzzled',
  'shocked',
  'shy',
  'scared',
  'dizzy',
  'weepy',
  'angry',
  'furious',
  'shocked',
  'love',
];

/** Somebody is below that hair. */
export const pulls: Reaction = [
  { who: 'wig', clip: 'shake', says: lines.hair },
  { who: 'hair_5/ring', shown: false },
  { who: 'wig', shown: false },
];

export const finds: Finds = {
  1: [
    { who: 'boss', says: lines.notice, meanwhile: true },
    { wait: 0.5 },
    ...[2, 3, 4, 5].flatMap((no): Cue[] => [{ who: `rule${no}`, clip: 'popIn', sound: 'lv316_paper', meanwhile: true }, { wait: 0.2 }]),
  ],
  2: [
    { who: 'boss', says: lines.queue, meanwhile: true },
    { who: 'bottle_2/ring', clip: 'fadeOut', meanwhile: true },
    { who: 'bottle', to: { x: 460, angle: -720 }, seconds: 0.8 },
    { who: 'queueList', shown: true, to: { x: 90 }, seconds: 0.8, ease: 'cubicOut' },
  ],
  3: [
    { who: 'holder', look: 'empty' },
    // As large as that, and as long as he speaks of it: on the roll his portrait is a dot.
    { who: 'lastSheet', to: { y: -130, scale: 2.2 }, seconds: 0.3, ease: 'backOut', meanwhile: true },
    { who: 'boss', says: lines.paper },
    // Below the edge: half of his face would lie behind him.
    { who: 'lastSheet', to: { y: -900, angle: 40 }, seconds: 0.8, ease: 'quadIn' },
  ],
  4: { who: 'doll', clip: 'wobble', says: lines.doll },
  6: [
    { who: 'phone_6/ring', clip: 'fadeOut', meanwhile: true },
    { who: 'phone', to: { x: -70, y: -110, angle: 82 }, seconds: 0.6, ease: 'bounceOut', sound: 'lv501_fang' },
    { who: 'arm', to: { x: 400 }, seconds: 1 },
  ],
  7: [
    { who: 'core_7/ring', clip: 'fadeOut', meanwhile: true },
    { who: 'core', to: { x: -460, angle: 720 }, seconds: 0.8, ease: 'cubicOut', meanwhile: true },
    { who: 'loan', clip: 'popIn', sound: 'lv316_paper' },
  ],
  8: [
    { who: 'whisk', to: { y: -80 }, ease: 'cubicOut', says: lines.sheet },
    { who: 'hand_8/ring', clip: 'fadeOut', meanwhile: true },
    { who: 'whisk', to: { y: 900 }, ease: 'cubicIn' },
  ],
  9: { who: 'eye', clip: 'popIn', sound: 'lv306_4_19', says: lines.eye },
};

/** They all stand behind the walls: nobody in here says it. */
const flushes: Cue = { sound: '300_ef_rill', says: lines.flush };
export const tooDear: Reaction = [
  { who: 'smile', shown: false },
  { who: 'frown', shown: true },
  { who: 'boss', says: lines.machine },
  { who: 'frown', shown: false },
  { who: 'smile', shown: true },
];
export const answers: Answers = {
  tube: [{ who: 'dark', shown: true }],
  dark: [{ who: 'dark', shown: false }],
  web: [{ who: 'web', clip: 'wobble' }],
  web2: [{ who: 'web2', clip: 'wobble' }],
  loan: [{ who: 'loan', clip: 'wobble' }],
  queueList: [{ who: 'queueList', clip: 'wobble' }],
  ledge: [flushes],
  boss: [
    { who: 'boss', mood: 'shocked', clip: 'jelly' },
    { who: 'boss', mood: 'angry', clip: 'shake' },
  ],
  toilet: [flushes],
  machine: [tooDear, { who: 'machine', clip: 'shake' }],
};
