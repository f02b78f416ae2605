import type { Reaction } from 'kits/story/cues';
import { lines } from './lines';

export const opening: Reaction = [{ who: 'teacher', says: lines.opening }];

/** What else happens when somebody has found the right desk. */
export const extras: Readonly<Record<string, Reaction>> = {
  fengjingqu: [{ who: 'petals', shown: true, sound: '630_13_flash' }],
  jaioliuqu: [{ who: 'shells', shown: true }],
  toumingqu: [
    { who: 'toumingqu', hold: null, meanwhile: true },
    { who: 'bag', clip: 'popIn' },
  ],
};

/** She has seen the parents, and understands the children. */
export const closing: Reaction = [
  { who: 'teacher', mood: 'weepy', pose: 'hide', wait: 1 },
  { who: 'teacher', mood: 'smug', pose: 'shrug', says: lines.closing },
  { who: 'teacher', clip: 'fadeOut', sound: '630_13_door' },
];
export const late: Reaction = [
  { who: 'guide', shown: false },
  { who: 'teacher', mood: 'furious', pose: 'hips', clip: 'jump' },
];
