/** What is seen and heard when the master lets a thing go, and when he doesn't want to. */
import type { Node } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

const says = (key: keyof typeof lines): Cue => ({ who: 'master', says: lines[key] });
const feels = (mood: Cue['mood'] & string): Cue => ({ who: 'master', mood, meanwhile: true });

export const finds: Finds = {
  1: [feels('sad'), { who: 'rider', mood: 'cheeky', meanwhile: true }, says('item_1')],
  2: [
    { who: 'master', pose: 'sitPreach', mood: 'angry', meanwhile: true },
    { who: 'open', shown: false },
    { who: 'folded', shown: true },
    says('item_2'),
  ],
  3: [feels('angry'), says('item_3')],
  4: [feels('shocked'), { who: 'crow', shown: true, sound: 'lv316_16_crow', meanwhile: true }, says('item_4')],
  5: [{ who: 'rider', mood: 'laughing', meanwhile: true }, says('item_5')],
  6: [feels('shy'), { who: 'rider', mood: 'happy', meanwhile: true }, says('item_6')],
  7: [feels('puzzled'), { who: 'bike', to: { angle: 0 }, ease: 'jelly', seconds: 0.8, meanwhile: true }, says('item_7')],
  8: [{ who: 'whirl', shown: true }, { who: 'rider', mood: 'laughing', wears: { extras: [] }, meanwhile: true }, says('item_8')],
  // Not scared: that shade on his bald head would look like one more cap.
  9: [feels('shocked'), { who: 'sparks', shown: false }, says('item_9')],
  // The chest is gone at once, and perhaps behind the bar: what was in it stays on the road for as long as it takes to see it.
  10: [feels('crying'), { who: 'bars', shown: true, to: { x: -760 }, seconds: 2, ease: 'quadIn', meanwhile: true }, says('item_10')],
};

/** It turns over, and is small enough for his ear. */
export const shrinks: Reaction = [
  { who: 'staff', to: { x: 18, y: 282, angle: -90 }, seconds: 0.4, ease: 'quadOut' },
  { who: 'staff', to: { scale: 0.08 }, seconds: 0.4, ease: 'quadIn' },
  { who: 'staff', shown: false },
  { who: 'pin', clip: 'popIn' },
];

/** From behind the wheel they would be gone at once: all ten come into the open first, and wave. */
export const waves = (robes: Node): Reaction => [
  { who: robes, to: { x: 130, y: 262 }, seconds: 0.4, ease: 'quadOut' },
  { who: robes, clip: 'wobble', wait: 0.8 },
];

export const asides: Answers = {
  rider: [
    { who: 'rider', mood: 'angry', clip: 'shake' },
    { who: 'rider', mood: 'cheeky', clip: 'jelly' },
  ],
  // Whoever has found it may go on drumming.
  fish_8: [
    { who: 'fish_8', clip: 'jelly', sound: 'lv316_16_tok', meanwhile: true },
    { who: 'tail', clip: 'knocks' },
  ],
};

/** Whatever is still on his head or over it: what has gone makes no gesture. */
const inTheWay: Reaction = ['hat_4', 'beanie_3', 'parasol_2'].map((who) => ({ who, clip: 'wobble', meanwhile: true }));

export const wrongTries: Answers = {
  ring: [[...inTheWay, { who: 'master', mood: 'angry', clip: 'shake', sound: 'lv316_16_ring' }]],
  // He holds on to it until the ring gives his hands something else to do; and before the ring come his hats.
  chest: [
    [
      ...inTheWay,
      { who: 'ring', clip: 'beat', meanwhile: true },
      { who: 'master', mood: 'angry', clip: 'shake', meanwhile: true },
      { who: 'chest', clip: 'shake' },
    ],
  ],
};
