/*
 * Gives the things in the store that are not answers something to do when they are tapped. The
 * controller hands the table to StoryLevel; its keys are node names or paths in the scene, and its
 * values are lists of reactions made of cues. Cues that move something for a moment also put it
 * back, so that the story finds the scene as it was.
 */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/**
 * Side is -1 for left and 1 for right. The left hand goes to x -190 and back to -326 at angle -8,
 * which is where `HANDS.peek` in the controller and the scene place it.
 */
const closes = (who: string, side: number): Reaction => [
  { who, to: { angle: 0, x: side * 190 }, seconds: 0.15 },
  { who: 'ghost', mood: 'cheeky', wait: 0.5 },
  { who, to: { angle: side * 8, x: side * 326 }, seconds: 0.4 },
];

/** Nobody is in her stockings, but they are hers. */
const hops: Reaction = [
  { who: 'female/stockings', clip: 'jump', meanwhile: true },
  { who: 'ghost', mood: 'cheeky', sound: 'lv316_21_cloth' },
];

/** What else can be tapped in a costume store. */
export const asides: Answers = {
  ghost: [
    [
      { who: 'role', clip: 'jump', meanwhile: true },
      { who: 'ghost', mood: 'cheeky', sound: 'lv316_21_ghost' },
    ],
    [
      { who: 'role', clip: 'shake', meanwhile: true },
      { who: 'ghost', mood: 'shy' },
    ],
  ],
  'female/stockings/white': [hops],
  'female/stockings/black': [hops],
  leftHand: [closes('leftHand', -1)],
  rightHand: [closes('rightHand', 1)],
  // It hangs on ropes.
  muban: [{ who: 'muban', clip: 'wobble', sound: 'lv316_21_cloth' }],
  dinosaur: [
    [
      { who: 'dinosaur', clip: 'shake', to: { scaleX: 0.8 }, seconds: 0.15, sound: 'lv316_female_scare' },
      { wait: 0.6 },
      { who: 'dinosaur', to: { scaleX: 1 } },
    ],
  ],
  heap: [
    [
      { who: 'hat', shown: true, to: { x: 300, y: -250, angle: -70 }, seconds: 0.5, ease: 'quadIn', sound: 'lv316_scatter' },
      { who: 'heap', clip: 'jelly' },
      { who: 'hat', shown: false, to: { x: 190, y: -120, angle: 0 }, seconds: 0 },
    ],
  ],
  duck: [
    [
      { who: 'lamplight', shown: false, sound: 'lv316_21_duck' },
      { who: 'role', clip: 'jump', meanwhile: true },
      { who: 'ghost', mood: 'scared', sound: 'lv316_21_ghost', wait: 0.5 },
      { who: 'lamplight', shown: true },
    ],
  ],
};
