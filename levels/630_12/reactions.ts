import type { Node } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** On her bench: lying, and upright with her feet before it. */
export const LIES = { to: { y: -22 }, seconds: 0.2 };
export const SITS = { to: { y: -54 }, seconds: 0.2 };

const NINE = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** It is steam before it arrives, and all ten blow at it. */
const blow: Reaction = [
  { who: 'crowd', clip: 'beat', sound: 'lv630_12_steam', meanwhile: true },
  { who: 'sun', clip: 'jelly' },
];

/** It stays shut until all is done: what is left of that hops, and beside it one can read who and what has to go. */
export const shut = (left: readonly Node[], isTidy = false): Reaction => [
  { who: 'door', clip: 'shake', meanwhile: true },
  ...left.map((who) => ({ who, clip: 'jump', meanwhile: true })),
  ...(isTidy ? [] : [{ who: 'notice', clip: 'jelly' }]),
];

/** The cockroach is of no use outside: somebody in here is afraid of it. */
const flinches: Cue = { who: 'giant', feels: 'scared', clip: 'jump' };

export const refusals: Answers = {
  door: [[{ who: 'door', clip: 'shake', meanwhile: true }, flinches]],
  sun: [blow],
  crowd: [blow],
  dog: [{ who: 'dog', clip: 'jump', sound: 'lv630_12_dog' }],
  hen: [{ who: 'hen', clip: 'jump', sound: 'lv630_12_hen' }],
  guest: [
    { who: 'giant', mood: 'laughing', clip: 'jelly', sound: 'lv630_12_gulp' },
    { who: 'giant', mood: 'cheeky', clip: 'nod', sound: 'lv630_12_gulp' },
  ],
  heater: [
    { who: 'heater', clip: 'shake', sound: 'lv630_12_steam' },
    { who: 'heater', clip: 'shake' },
  ],
  outside: [[flinches]],
  // Ice or arrows: for her there is no help as long as those up there are on duty.
  woman: [[{ who: 'woman', clip: 'wobble', meanwhile: true }, ...blow]],
  // Whoever throws his notes at anything else sees what is open.
  ...Object.fromEntries([0, 1, 2].map((i) => [`slip${i}`, [{ who: 'sky', clip: 'jelly' }]])),
  // One block of ice is enough.
  ...Object.fromEntries(['bed', 'vat', 'candle', 'melon', 'cup'].map((who) => [who, [{ who, clip: 'shake' }]])),
};

/** He stays where he is; somebody on the other side of the room could change that. */
export const hints: Answers = {
  guest: [
    [
      { who: 'giant', mood: 'cheeky', clip: 'jelly', meanwhile: true },
      { who: 'cockroach', clip: 'jump' },
    ],
  ],
};

/** Nine arrows with nine days off; the suns take their lunch and go. */
export const shot: Reaction = [
  ...NINE.map((i) => ({ who: `crowd/${i}/arrow`, clip: 'popIn', sound: 'lv630_12_shot', meanwhile: true, wait: 0.1 })),
  { wait: 0.6 },
  ...NINE.map((i) => ({ who: `crowd/${i}`, clip: 'jump', meanwhile: true })),
  { wait: 0.5 },
  { who: 'crowd', clip: 'fadeOut' },
  { wait: 0.3 },
];
/** Somebody had to stay until now. */
export const nightfall: Reaction = [
  { who: 'woman', says: lines.sun, meanwhile: true },
  { who: 'sun', clip: 'fadeOut', meanwhile: true },
  { who: 'glare', clip: 'fadeOut', meanwhile: true },
  { who: 'map/night', clip: 'fadeIn', meanwhile: true },
  { who: 'sky/day', clip: 'fadeOut' },
];
export const flees: Reaction = [
  { who: 'chaser', clip: 'popIn', meanwhile: true },
  { who: 'giant', mood: 'scared', pose: 'hide', clip: 'jump', says: lines.guest },
  { who: 'guest', to: { x: -770 }, seconds: 1, sound: 'lv630_12_run' },
];

const opens: Reaction = [
  // Nothing is thrown out of the window any more: words may hang there.
  { who: 'sky/outside', shown: false, meanwhile: true },
  { who: 'door', look: 'open', sound: 'lv630_12_door' },
  { who: 'husband', clip: 'popIn' },
  { wait: 0.5 },
];
export const tidy: Reaction = [...opens, { who: 'husband', says: lines.ready }, { who: 'woman', mood: 'bored', says: lines.late }];
/** What he finds is what should have gone. */
export const untidy = (found: readonly Node[]): Reaction => [
  ...opens,
  { who: 'woman', mood: 'shocked', meanwhile: true },
  { who: 'husband', mood: 'shocked', says: lines.warning },
  { who: 'inspector', clip: 'popIn' },
  ...found.map((who) => ({ who, clip: 'jump', meanwhile: true })),
  { who: 'inspector', says: lines.verdict },
  // He hangs it back.
  { who: 'inspector/returned', clip: 'fadeOut', meanwhile: true },
  { who: 'sky/day', clip: 'fadeIn', meanwhile: true },
  { who: 'map/night', clip: 'fadeOut', meanwhile: true },
  { who: 'sun', clip: 'popIn', sound: 'lv630_12_steam', meanwhile: true },
  { who: 'mercury', to: { scaleY: 1 }, meanwhile: true },
  { who: 'woman', look: 'melts', ...LIES },
  { wait: 1 },
];
/** Nobody can do anything more in this heat. */
export const late: Reaction = [
  { who: 'crowd', clip: 'beat', sound: 'lv630_12_steam', meanwhile: true },
  { who: 'woman', look: 'melts', clip: 'jelly', ...LIES },
];
/** It is cool at last, and she has waited too long for somebody to open the door. */
export const dozes: Reaction = [{ who: 'woman', mood: 'asleep', pose: 'prone', clip: 'jelly', ...LIES }];
