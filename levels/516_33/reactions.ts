import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

const puff: Reaction = [{ who: 'bonfire', seems: 'burning', clip: 'jelly', sound: 'lv516_33_fire', wait: 0.8 }];
export const refusals = {
  /** There is no dove. */
  role: [
    [
      { who: 'feather', to: { scale: 0.1 }, seconds: 0.2 },
      { who: 'role', mood: 'smug', strikes: 'secretive' },
      { who: 'feather', to: { scale: 1 }, seconds: 0.4 },
    ],
  ],
  girl: [{ who: 'girl', mood: 'cheeky', does: 'eat' }],
  /** The hat needs no wand, only a finger. */
  7: [{ who: '7', clip: 'jump' }],
  bonfire: [puff],
  /** Not for her: over there. */
  Actors: [{ who: 'girl', mood: 'cheeky', strikes: 'point' }],
  floor: [{ who: 'floor', clip: 'shake', sound: 'lv306_12_16' }],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;
/** What a mere tap brings: something knocks below the boards, and the embers flare up. */
export const asides: Answers = { role: refusals.role, girl: refusals.Actors, bonfire: refusals.bonfire, floor: refusals.floor };

/** Three blows, and the boards fly off. */
export const opens: Reaction = [
  { who: 'hammer', shown: true, to: { angle: 40 }, seconds: 0.2 },
  { who: 'hammer', to: { angle: -40 }, seconds: 0.12, sound: 'lv306_1_1' },
  { who: 'hammer', to: { angle: 30 }, seconds: 0.2 },
  { who: 'hammer', to: { angle: -40 }, seconds: 0.12, sound: 'lv306_1_1' },
  { who: 'hammer', to: { angle: 50 }, seconds: 0.2 },
  { who: 'hammer', to: { angle: -45 }, seconds: 0.1, sound: 'lv516_33_wood' },
  { who: 'hammer', clip: 'fadeOut', meanwhile: true },
  { who: 'floor', to: { y: -120, x: 120, angle: -50, opacity: 0 }, seconds: 0.5 },
  { who: 'floor', shown: false },
  { who: '5', clip: 'popIn' },
];
