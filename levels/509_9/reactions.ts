/*
 * Lists the cues that follow a successful drag, and the gestures that answer a wrong one. The
 * guard, the present, the balloons and the father carry the first three lists as their does. The
 * refusals are keyed by the name of a thing in the scene instead.
 */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What the three things do that still need a hand. */
export const flies: Reaction = [
  { who: 'propeller', shown: true, sound: 'lv509_9_propeller', meanwhile: true },
  { who: 'underfoot', shown: false },
  // Blue blades above a blue cap are nothing.
  { who: 'guard', wears: { hat: null }, move: null, pose: 'salute', mood: 'happy', meanwhile: true },
  { who: 'walker', clip: 'fly', meanwhile: true },
  { who: 'neighbour', mood: 'laughing', says: lines.helicopter },
];
/**
 * The bunch is a child of airmail, so it rises and shrinks away with the present and needs no move
 * of its own.
 */
export const floats: Reaction = [
  { who: 'girl', mood: 'laughing', pose: 'wave', meanwhile: true },
  { who: 'bunch', shown: true, sound: 'lv509_9_wind', meanwhile: true },
  { who: 'airmail', to: { y: 760, scale: 0 }, seconds: 1, ease: 'sineIn', meanwhile: true },
  { who: 'neighbour', mood: 'smug', says: lines.airmail },
];
/**
 * The empty hold inside wears stands in place of the newspaper from his first look; the teapot
 * comes from the cue's own hold.
 */
export const gilded: Reaction = [
  {
    who: 'father',
    wears: {
      skin: 'gold',
      hat: 'colander',
      hairColour: '#c1761d',
      dyes: { main: 'amber', second: 'gold', trim: 'yellow', legs: 'gold', shoes: 'amber' },
      hold: {},
    },
    hold: 'teapot',
    pose: 'sitRaise',
    mood: 'happy',
    clip: 'jelly',
    sound: 'lv509_9_water',
  },
  { who: 'rain', shown: true, meanwhile: true },
  { who: 'neighbour', mood: 'love', says: lines.fountain },
];

export const refusals: Answers = {
  hat: [{ who: 'hat', seems: 'spinning', wait: 0.5 }],
  guard: [{ who: 'guard', strikes: 'salute' }],
  // He walks up and down on it: whoever offers him money drops it here.
  path: [{ who: 'guard', strikes: 'salute' }],
  father: [{ who: 'father', mood: 'cheeky', strikes: 'sitRaise' }],
  neighbour: [{ who: 'neighbour', mood: 'angry', strikes: 'point' }],
  girl: [{ who: 'girl', feels: 'cheeky', strikes: 'shrug' }],
};
