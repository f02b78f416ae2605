/** What the picture does when it is touched: it has not had the time to dry. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** After the seal, by the numbers of the finds. */
export const AFTER: Readonly<Record<number, Reaction>> = {
  1: [
    { who: 'scholar', mood: 'shy', clip: 'jelly', meanwhile: true },
    { who: 'portrait', clip: 'popIn', sound: 'lv77_27_drop' },
  ],
  2: [
    { who: 'bird', look: 'smiles', how: 'jelly', sound: 'lv77_27_bird' },
    { who: 'bird', clip: 'jump' },
  ],
  3: [
    { who: 'donkey', look: 'runs', how: 'jelly', wait: 0.4 },
    { who: 'donkey', to: { x: 560 }, seconds: 1.1, ease: 'quadIn', sound: 'lv77_27_hooves' },
  ],
  4: [
    { who: 'rider', mood: 'shocked', meanwhile: true },
    { who: 'pearls', clip: 'drop', sound: 'lv77_27_pearls', wait: 1 },
    { who: 'rider', mood: 'sad' },
  ],
  5: [{ who: 'hermit', clip: 'popIn', sound: 'lv77_27_bell' }],
  6: [{ who: 'glow', clip: 'fadeIn', sound: 'lv77_27_hum' }],
  7: [
    { who: 'player', mood: 'cheeky', move: 'drum', sound: 'lv77_27_drums', meanwhile: true },
    // Only as long as somebody speaks of it: it would be an eleventh find.
    { who: 'battery', clip: 'popIn', wait: 1.4 },
    { who: 'battery', clip: 'popOut' },
  ],
  8: [
    { who: 'official', mood: 'shocked', meanwhile: true },
    { who: 'hat', to: { x: 340, y: 470, angle: -500 }, seconds: 0.9, sound: 'lv77_27_wind', wait: 0.6 },
    { who: 'official', mood: 'shy' },
  ],
  9: [{ who: 'smoke', clip: 'popIn', sound: 'lv77_27_bell' }],
  10: [
    { who: 'cat', look: 'sits', how: 'jelly', sound: 'lv77_27_cat' },
    { who: 'tortoise_10', to: { x: -40 }, seconds: 0.8, ease: 'sineInOut', sound: 'lv77_27_hum' },
    { who: 'tortoise_10', to: { x: 40 }, seconds: 0.8, ease: 'sineInOut' },
  ],
};

/** How the seller takes it, by how many have been found. The more seals, the older it must be. */
export const BIDS: Readonly<Record<number, Reaction>> = {
  1: [{ who: 'seller', mood: 'puzzled' }],
  2: [{ who: 'seller', mood: 'shocked' }],
  3: [
    { who: 'seller', mood: 'scared', strikes: 'plead' },
    { who: 'seller', says: lines.third },
  ],
  4: [{ who: 'seller', mood: 'weepy' }],
  5: [{ who: 'seller', mood: 'crying' }],
  6: [{ who: 'seller', mood: 'puzzled' }],
  7: [{ who: 'seller', mood: 'smug' }],
  8: [
    { who: 'seller', mood: 'love', strikes: 'cheer' },
    { who: 'seller', says: lines.eighth },
  ],
  9: [{ who: 'seller', mood: 'laughing' }],
  10: [{ who: 'seller', mood: 'love' }],
};

/** Going, going, though nobody has made a bid yet. */
const knocks: Cue = { who: 'seller', strikes: 'point', sound: 'lv77_27_wood' };
/** And pours: the cup is painted, and never full. */
const pours: Reaction = [
  { who: 'hostess', mood: 'laughing', strikes: 'wave', sound: 'lv77_27_pour', meanwhile: true },
  { wait: 0.25 },
  { who: 'stream', clip: 'fadeIn', wait: 0.5 },
  { who: 'stream', clip: 'fadeOut' },
  { who: 'hostess', mood: 'happy' },
];

export const answers: Answers = {
  signature: [
    { who: 'signature', look: 'forger', how: 'jelly', sound: 'lv77_27_wipe' },
    { who: 'signature', look: 'nobody', how: 'jelly', sound: 'lv77_27_wipe' },
  ],
  plaque: [
    { who: 'plaque', look: 'new', how: 'jelly', sound: 'lv77_27_wood' },
    { who: 'plaque', look: 'old', how: 'jelly', sound: 'lv77_27_wood' },
  ],
  // It leaves a hole in the picture, and comes back to whoever knocks there.
  blackbird: [
    { who: 'blackbird', look: 'gone', sound: 'lv77_27_bird' },
    { who: 'blackbird', look: 'perched', how: 'jelly', sound: 'lv77_27_bird' },
  ],
  // It stays: it will have to smile.
  bird: [{ who: 'bird', clip: 'jump', sound: 'lv77_27_bird' }],
  donkey: [{ who: 'donkey', clip: 'shake', sound: 'lv77_27_hooves' }],
  // It comes off the silk, and is stuck on again.
  moon: [
    [
      { who: 'moon', to: { y: 380, angle: 14 }, seconds: 0.3, ease: 'quadIn', sound: 'lv77_27_tape', wait: 0.3 },
      { who: 'moon', to: { y: 406, angle: 0 }, seconds: 0.3, ease: 'backOut', meanwhile: true },
      { who: 'tape', clip: 'popIn', sound: 'lv77_27_tape', wait: 1.2 },
      { who: 'tape', clip: 'fadeOut' },
    ],
  ],
  // He has his hands full: without them the rod would hang in the air.
  scholar: [
    { who: 'scholar', mood: 'smug', clip: 'jelly' },
    { who: 'scholar', mood: 'laughing', clip: 'jelly' },
  ],
  seller: [knocks],
  hammer: [knocks],
  rider: [{ who: 'rider', clip: 'jump', sound: 'lv77_27_hooves' }],
  hostess: [pours],
  cup: [pours],
  // Her fan stays where it can be seen.
  official: [{ who: 'official', feels: 'laughing', clip: 'jelly' }],
  scroll: [
    { who: 'scroll', to: { angle: 12 }, seconds: 0.2, sound: 'lv77_27_wood' },
    { who: 'scroll', to: { angle: 0 }, seconds: 0.2, sound: 'lv77_27_wood' },
  ],
};
