/** What comes of it when something lands beside him. */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

const hops: Reaction = [
  { who: 'field', clip: 'jump', meanwhile: true },
  { who: 'farmer', clip: 'jump', sound: 'lv306_7_thud' },
];

export const gags: Answers = {
  // He keeps back one tear, and it goes in again.
  phone: [
    [
      { who: 'roleNode', mood: 'weepy', meanwhile: true },
      { who: 'tear', shown: true, to: { y: -40 }, seconds: 0.5, ease: 'quadIn' },
      { who: 'tear', to: { y: 66 }, seconds: 0.35, ease: 'quadIn' },
      { who: 'tear', shown: false },
    ],
  ],
  seascape: [
    [
      { who: 'gull', shown: true, to: { x: 640 }, seconds: 1.4, sound: 'lv306_7_gull' },
      { who: 'gull', shown: false, to: { x: -640 }, seconds: 0 },
    ],
  ],
  hulaHoop: [
    [
      { who: 'scarecrow', clip: 'wobble', meanwhile: true },
      { who: 'farmer', does: 'groove' },
    ],
  ],
  skippingRope: [{ who: 'farmer', does: 'jump' }],
  dumbbell: [hops],
  onion: [[{ who: 'farmer', mood: 'crying', does: 'cry' }]],
  corset: [
    [
      { who: 'scarecrow', to: { scaleX: 0.26 }, seconds: 0.3 },
      { who: 'scarecrow', to: { scaleX: 0.5 }, seconds: 0.3, ease: 'backOut' },
    ],
  ],
  quilt: [{ who: 'farmer', mood: 'asleep' }],
  tea: [{ who: 'roleNode', strikes: 'offer', mood: 'love' }],
  hairDryer: [{ who: 'roleNode', mood: 'scared', does: 'shiver' }],
  fan: [{ who: 'roleNode', mood: 'scared', strikes: 'hide' }],
  roleNode: [[{ who: 'farmer', does: 'run', sound: 'lv306_7_drops' }]],
  farmer: [
    [
      { who: 'coin', clip: 'popIn', wait: 0.8 },
      { who: 'coin', clip: 'popOut' },
    ],
  ],
  // Whoever is to go out there looks at it.
  doorNode: [
    [
      { who: 'doorNode', clip: 'wobble', meanwhile: true },
      { who: 'roleNode', strikes: 'point' },
    ],
  ],
  // It means him.
  sign: [
    [
      { who: 'sign', clip: 'wobble', meanwhile: true },
      { who: 'roleNode', mood: 'scared', strikes: 'hide' },
    ],
  ],
  // Nobody is afraid of it, and it has no water either.
  scarecrow: [{ who: 'scarecrow', seems: 'crow', how: 'jelly', sound: 'lv306_7_oh', wait: 1.2 }],
};
