/** What comes of a wrong try. */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** The mop goes over the place at once. */
const wipes: Reaction = [
  { who: 'thumb', clip: 'popIn' },
  { who: 'aunt', facing: 'left', to: { x: -20 }, seconds: 0.25, sound: 'lv306_37_wipe' },
  { who: 'thumb', clip: 'fadeOut', meanwhile: true },
  { who: 'aunt', to: { x: 70 }, seconds: 0.3 },
  { who: 'aunt', to: { x: 40 }, seconds: 0.2 },
];

/**
 * Each key is a place or thing that was tried, each value a list of reactions. `head` is only an
 * area to hit, so it is the bride who shrugs. The controller puts its own answer in place of
 * `horn` but still plays the first reaction from here; `watch` follows when the clock is closed at
 * a wrong hour.
 */
export const gags: Answers = {
  wet: [wipes],
  grooms: [{ who: 'grooms', clip: 'jump' }],
  caution: [
    [
      { who: 'caution', to: { angle: -84 }, seconds: 0.2, ease: 'quadIn', sound: 'lv306_37_whee', wait: 0.6 },
      { who: 'caution', to: { angle: 0 }, seconds: 0.3, ease: 'backOut' },
    ],
  ],
  // It says when she goes home.
  bucket: [{ who: 'clock', clip: 'beat' }],
  aunt: [
    { who: 'aunt', strikes: 'block' },
    { who: 'aunt', strikes: 'crossed' },
  ],
  dog: [{ who: 'dog', seems: 'startled', clip: 'jelly', wait: 0.6 }],
  horn: [{ who: 'horn', strikes: 'shrug' }],
  head: [{ who: 'bride', strikes: 'shrug' }],
  watch: [{ who: 'aunt', strikes: 'bow' }],
  any: [wipes],
};
