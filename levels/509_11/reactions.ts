import type { MoodName } from 'art/figure';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { kick } from './temple';

const speaks = (mood: MoodName, says: Cue['says'], more: Cue = {}): Cue => ({ who: 'god', mood, says, ...more });

/** What ten ingots buy, by the name of the place. */
export const bought = {
  wall: [{ sound: 'lv509_11_roll' }, speaks('love', lines.wall)],
  burner: [
    // Where the telephone stands now, she sees nothing from behind.
    { who: 'hen1', to: { x: -78, scaleX: 0.62 }, seconds: 0.4, sound: 'lv509_11_hen', meanwhile: true },
    { who: 'hen2', clip: 'jump', meanwhile: true },
    speaks('happy', lines.burner),
  ],
  god: [
    { who: 'curlers', clip: 'popOut', meanwhile: true },
    { who: 'slippers', shown: false },
    { who: 'god', wears: { outfit: 'sage', dyes: {} }, clip: 'jelly', sound: 'clean_over', meanwhile: true },
    speaks('cheeky', lines.god),
  ],
  offerings: [{ sound: 'lv509_11_pop' }, speaks('laughing', lines.offerings)],
  sign: [{ sound: 'lv509_11_neon' }, speaks('winking', lines.sign)],
  cupboard: [{ who: 'beats', clip: 'shake', sound: 'lv509_11_drum', meanwhile: true }, speaks('shocked', lines.cupboard)],
  wife: [
    { who: 'headset', clip: 'drop', meanwhile: true },
    { who: 'wife', mood: 'smug', wears: { hold: { both: kick } }, clip: 'jelly', sound: 'lv509_11_kick', meanwhile: true },
    speaks('scared', lines.wife),
  ],
  gourd: [{ sound: 'lv509_11_echo' }, speaks('laughing', lines.gourd)],
  light: [
    { who: 'light', clip: 'jelly' },
    { who: 'light', to: { x: 0, y: -250 } },
    { who: 'light', to: { opacity: 0 } },
    // What stood before the wall is gone: all of it takes an ingot now.
    { who: 'wall/rect', to: { x: 0, width: 384 }, seconds: 0 },
    { who: 'halo', clip: 'popIn', sound: 'lv509_11_halo', meanwhile: true },
    speaks('smug', lines.light, { clip: 'jelly' }),
  ],
  guard: [],
} satisfies Record<string, Reaction>;

/** Seven seconds, and all of heaven watches. */
export const dance: Reaction = [
  { who: 'guard', shown: false },
  { who: 'dance', shown: true },
  { who: 'god', mood: 'love', meanwhile: true },
  { wait: 7 },
  { who: 'dance', shown: false },
  { who: 'guard', shown: true },
];
export const opened: Reaction = [
  { who: 'cupboard', shown: false },
  { who: 'god', mood: 'shocked', meanwhile: true },
  { who: 'opened', clip: 'jelly', shown: true, sound: 'lv509_11_door' },
];
export const dressed: Reaction = [
  { who: 'spear', clip: 'fadeOut', meanwhile: true },
  { who: 'guard', wears: { hat: null }, mood: 'happy', meanwhile: true },
  { who: 'worn', shown: true, clip: 'jelly', sound: 'lv509_11_lion', meanwhile: true },
];

/** Once the cupboard is open, one sees what would wake him. */
export const snores: Reaction = [
  { who: 'guard', clip: 'shake', sound: 'lv509_11_snore' },
  { who: 'lionHead', clip: 'jump' },
];
/** It would fit him. */
export const nods: Cue = { who: 'guard', clip: 'jelly', sound: 'lv509_11_snore' };
/** An ingot that buys nothing would please the lion. */
export const paws: Cue = { who: 'guard', clip: 'jump', sound: 'lv509_11_lion' };
export const drums: Cue = { who: 'opened', clip: 'shake', sound: 'lv509_11_drum' };

export const refusals: Answers = {
  light: [speaks('shy', lines.tooEarly, { strikes: 'hide' })],
  /** He bites it, as one does with gold, and gives it back without waking up. */
  guard: [
    [
      { who: 'tasted', shown: true, clip: 'popIn', meanwhile: true },
      { who: 'guard', clip: 'nod', sound: 'lv509_11_bite', wait: 0.7 },
      { who: 'tasted', shown: false },
      ...snores,
    ],
  ],
  wife: [{ who: 'wife', mood: 'angry', wait: 0.8 }],
  cupboard: [{ who: 'cupboard', clip: 'shake', sound: 'lv509_11_drum' }],
  /** A lion's head on its hook has no use for gold, but there is somebody whom it would fit. */
  inside: [snores],
};
