import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** Where the shed's shutter hangs. */
const SHUT = -218;
/** Something in there would like to come out. */
const peeps: Reaction = [
  { who: 'shutter', to: { y: SHUT + 46 }, seconds: 0.25, sound: 'lv509_8_knock', wait: 0.7 },
  { who: 'shutter', to: { y: SHUT }, seconds: 0.15 },
];
export const rings: Reaction = [
  { who: 'phone', clip: 'wobble', sound: 'lv509_8_phone', meanwhile: true },
  { who: 'ringing', shown: true, wait: 0.8 },
  { who: 'ringing', shown: false },
];
export const signs: Readonly<Record<string, Reaction | Cue>> = { phone: rings, shutter: peeps };
export const refusals: Answers = { phone: [rings] };

/** Whoever has to go to work leaves this on the grass. */
export const dropsRope: Reaction = [
  ...['busyMother/rope', 'mother/past/rope'].map((who) => ({ who, shown: false })),
  { who: 'leftRope', shown: true, clip: 'drop' },
];

/** No more sweets for whoever mixes them up. */
export const shop: Reaction = [
  { who: 'granny', mood: 'angry', hold: null, pose: 'crossed', sound: 'lv509_8_chest', meanwhile: true },
  { who: 'jars', to: { y: -900 }, wait: 0.8 },
];
