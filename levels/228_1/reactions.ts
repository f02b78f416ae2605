/** What happens in the pictures, as data. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What whoever or whatever has found its place makes of it. */
export const answers: Readonly<Record<number, Reaction>> = {
  100: [{ who: 'qiangge', mood: 'smug', says: lines.sofa }],
  101: [{ who: 'dog', clip: 'jump', sound: '228-dog' }],
  200: [{ who: 'gossip', mood: 'cheeky', says: lines.gossip }],
  210: [
    { who: 'megaphone', clip: 'jelly', meanwhile: true },
    { who: 'gossip', mood: 'laughing', says: lines.louder },
  ],
  // She gasps, and reaches for something louder.
  211: [{ who: 'gossip', mood: 'shocked', sound: '228-click' }],
  300: [{ who: 'seller', mood: 'happy', says: lines.eggs }],
  400: [{ who: 'watchman', mood: 'sleepy', says: lines.awake }],
  410: [{ who: 'watchman', mood: 'asleep', sound: '228-snore', says: lines.tucked }],
  411: [{ who: 'moon', clip: 'nod', sound: '228-snore' }],
  412: [{ who: 'bus', clip: 'jelly', sound: '228-snore' }],
};

/** The old hand at the screen feels for the remote control. */
export const feels: Reaction = [
  { who: 'tvGlow', clip: 'fadeIn', meanwhile: true },
  { who: 'qiangge', mood: 'scared', meanwhile: true },
  { who: 'television', clip: 'shake', meanwhile: true },
  { who: 'puzzledCat', look: 'startled', clip: 'jump', meanwhile: true },
];
export const startles: Cue = { who: 'dog', look: 'startled', clip: 'jump' };
export const faints: Reaction = [
  { who: 'qiangge', shown: false },
  { who: 'qiange_xiadao', shown: true, clip: 'jelly', sound: '228-bump' },
];

/** The main switch: whatever hits it turns the town off. Nobody complains before he is there. */
const tooEarly: Reaction = [
  { who: 'dark', shown: true, sound: '228-click', wait: 0.5 },
  { who: 'dark', shown: false, sound: '228-click' },
  { who: 'watchman', clip: 'jump', mood: 'angry', says: lines.early },
];
/** Switched off, she is gone, and on again by herself. */
const switchesOn: Reaction = [
  { who: 'tvGlow', shown: false, meanwhile: true },
  { who: 'ghostWoman', to: { opacity: 0 }, seconds: 0.1, sound: '228-click', wait: 0.5 },
  { who: 'tvGlow', shown: true, meanwhile: true },
  { who: 'ghostWoman', to: { opacity: 255 }, seconds: 0.1, mood: 'laughing', sound: '228-click' },
];
export const wrongTries: Answers = {
  television: [switchesOn],
  ghostWoman: [switchesOn],
  item_prop_111: [{ who: 'dog', clip: 'wobble', sound: '228-munch' }],
  place413: [tooEarly],
  town: [tooEarly],
};
