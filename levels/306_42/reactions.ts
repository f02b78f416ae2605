import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** Who acts for each of the guests, and the one of them whom nobody can see yet. */
export const GUESTS = ['zombie', 'spirit', 'dino'] as const;

/** What somebody makes of what is his, by the number of the thing. */
export const JOYS: Readonly<Record<number, Cue>> = {
  1: { who: 'zombie', mood: 'happy', pose: 'stooped' },
  2: { who: 'zombie', mood: 'bored', pose: 'slouch' },
  3: { who: 'zombie', mood: 'love', pose: 'slouch' },
  4: { who: 'zombie', mood: 'puzzled', pose: 'stooped' },
  // The new hand lies where it can be seen, and the old one keeps the briefcase out of the ghost's face.
  5: { who: 'zombie', mood: 'laughing', pose: 'peckish' },
  6: { who: 'dino', mood: 'furious', pose: 'haunt' },
  7: { who: 'dino', mood: 'smug', pose: 'hips' },
  8: { who: 'dino', mood: 'laughing', pose: 'haunt' },
  9: { who: 'dino', mood: 'cheeky', pose: 'stand' },
  10: { who: 'dino', mood: 'shy', pose: 'stand' },
  11: { who: 'spirit', mood: 'winking' },
  12: { who: 'spirit', mood: 'shy' },
  13: { who: 'spirit', mood: 'happy' },
  14: { who: 'spirit', mood: 'smug' },
  15: { who: 'spirit', mood: 'love' },
};

/** And of what isn't, for as long as it hangs on him: each thing looks wrong in another way. */
export const FROWNS = ['puzzled', 'shocked', 'furious', 'shy', 'dizzy', 'weepy', 'angry'] as const;

/** What a real dinosaur wears below his hood. */
export const SUIT = { dyes: { main: 'green', second: 'orange', legs: 'green' } } as const;

/** What is more than a thing hung on somebody: a whole suit takes the place of the towel. */
export const PUT_ON: Readonly<Record<number, Reaction>> = {
  2: [
    { who: 'towel0', shown: false },
    { who: 'zombie', costume: 'zombie', clip: 'jelly', meanwhile: true },
    // For as long as he speaks of it.
    { who: 'leave', clip: 'popIn', wait: 3.4 },
    { who: 'leave', clip: 'fadeOut' },
  ],
  8: [
    { who: 'towel2', shown: false },
    { who: 'dino', costume: 'romper', wears: SUIT, clip: 'jelly', meanwhile: true },
    { who: 'clawL', clip: 'popIn', meanwhile: true },
    { who: 'clawR', clip: 'popIn' },
  ],
  11: [
    { who: 'towel1', shown: false },
    { who: 'spirit', clip: 'popIn' },
  ],
};

/** With the fifth thing somebody is himself again. */
export const WHOLE: readonly Reaction[] = [
  [
    { who: 'rack', clip: 'fadeOut', sound: 'lv306_1_1' },
    { who: 'zombie', pose: 'haunt', mood: 'happy', clip: 'jump' },
  ],
  [{ who: 'spirit', mood: 'laughing', clip: 'jelly', sound: 'clean_over' }],
  [
    { who: 'dino', pose: 'haunt', mood: 'furious' },
    { who: 'roar', clip: 'popIn', wait: 1 },
    { who: 'roar', clip: 'fadeOut' },
  ],
];

/** What else there is to touch. */
export const asides: Answers = {
  duck: [
    [
      { who: 'duck', clip: 'jelly', sound: 'lv306_42_duck' },
      { who: 'zombie', strikes: 'shrug', meanwhile: true },
      { who: 'dino', strikes: 'shrug' },
    ],
  ],
  hat: [
    [
      { who: 'hat', clip: 'wobble' },
      { who: 'zombie', does: 'shiver', meanwhile: true },
      { who: 'dino', does: 'shiver' },
    ],
  ],
  // Somebody is in there.
  cloth: [{ who: 'cloth', clip: 'wobble' }],
  monkey: [{ who: 'monkey', clip: 'jump', sound: 'lv306_42_monkey' }],
};
