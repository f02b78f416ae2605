import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

type Mood = NonNullable<Cue['mood']>;
const also = (...cues: readonly Cue[]): Reaction => cues.map((cue) => ({ ...cue, meanwhile: true }));
/** What the things of the room think of it as soon as the fright is over. */
const FACES = { cactus: 'cross', fridge: 'cross', kettle: 'asleep' } as const;
type Thing = keyof typeof FACES;
const startles = (...who: readonly Thing[]): readonly Cue[] => who.map((one) => ({ who: `${one}Face`, look: 'startled' }));
const calms = (...who: readonly Thing[]): Reaction => also(...who.map((one) => ({ who: `${one}Face`, look: FACES[one] })));
/** The things of the room take it in too. */
const told = (says: Cue['says'], mood: Mood, ...cues: readonly Cue[]): Reaction => [
  ...also({ who: 'sleeper', mood }, ...cues),
  { who: 'sleeper', says },
];

export const finds: Finds = {
  1: [...told(lines.item1, 'puzzled', ...startles('cactus')), ...calms('cactus')],
  2: [...told(lines.item2, 'shocked', ...startles('fridge', 'kettle')), ...calms('fridge', 'kettle')],
  5: told(lines.item5, 'scared', { who: 'cup_5', clip: 'jelly' }),
  6: told(lines.item6, 'scared', { who: 'sizes_6', clip: 'shake' }),
  7: told(lines.item7, 'shocked', { who: 'pennant_7', clip: 'jelly' }),
  8: told(lines.item8, 'puzzled', { who: 'shoes_8', clip: 'jump' }),
  9: told(lines.item9, 'dizzy', { who: 'balm_9', clip: 'wobble' }),
  10: told(lines.item10, 'angry', { who: 'key_10', clip: 'wobble' }),
};

/** Something has to wipe it off. */
export const dirty = also({ who: 'stain', clip: 'jelly' }, { who: 'cloth', clip: 'wobble' });

/** What else can be touched in this room, and what it thinks of wool. */
export const asides: Answers = {
  cactus: [
    [...also({ who: 'cactus', clip: 'jelly', sound: 'lv501_fang' }, ...startles('cactus')), { wait: 1 }, ...calms('cactus')],
    also({ who: 'cactus', clip: 'shake' }),
  ],
  fridge: [[...also(...startles('fridge')), { wait: 1 }, ...calms('fridge')]],
  kettle: [[...also({ who: 'kettle', clip: 'jump', sound: 'lv316_5_kettle' }, ...startles('kettle')), { wait: 1 }, ...calms('kettle')]],
  cat: [also({ who: 'cat', clip: 'jump', sound: 'lv316_5_cat' }), also({ who: 'cat', clip: 'shake', sound: 'lv316_5_cat' })],
  clock: [also({ who: 'clock', clip: 'wobble' })],
  table: [also({ who: 'table', clip: 'jump' })],
  lamp: [also({ who: 'lamp', clip: 'wobble' })],
  toilet: [also({ who: 'toilet', clip: 'jelly' })],
  window: [also({ who: 'window', clip: 'shake', sound: 'lv316_5_knock' })],
  // One of the others: the photo stays.
  print: [{ who: 'album/panel', clip: 'shake' }],
  stain: [dirty],
};

/** Whom the tea towel tickles. */
export const tickled: Answers = {
  cat: [also({ who: 'cat', clip: 'jump', sound: 'lv316_5_sneeze' })],
  window: [also({ who: 'window', clip: 'wobble', sound: 'lv316_wipe' })],
};

/** Over the stain and back to its hook. */
export const wipes: Reaction = [
  { who: 'cloth', to: { x: 430, y: 300 }, seconds: 0.15, sound: 'lv316_wipe' },
  { who: 'stain', clip: 'fadeOut', meanwhile: true },
  ...[510, 430, 510, 440].map((x, i) => ({ who: 'cloth', to: { x, y: 290 - i * 24 }, seconds: 0.18 })),
];
export const hangsUp: Cue = { who: 'cloth', to: { x: 640, y: 250 }, seconds: 0.4, ease: 'cubicOut' };

/** Her phone shakes off its mitten. */
export const lights: Reaction = [
  { who: 'picture', to: { x: 0 }, seconds: 0.6, ease: 'sineInOut' },
  { who: 'mitten', to: { x: -70, y: 160, angle: 200 }, seconds: 0.5, meanwhile: true },
  { who: 'mitten', clip: 'fadeOut', meanwhile: true },
  { who: 'screen', look: 'ringing', how: 'jelly', sound: 'lv316_phone_idle', meanwhile: true },
  { who: 'phone', clip: 'tremble', meanwhile: true },
];

/** Who it is that answers, by the number of the call. */
export const answers = [lines.boss, lines.guard, lines.granny] as const;
export const rings = (call: number): Reaction => [
  { who: 'seconds', shown: false },
  { who: 'talk', shown: true },
  { who: `line${call}`, clip: 'popIn', sound: 'lv316_phone_idle' },
  { wait: 2.6 },
  { who: `line${call}`, says: answers[call] },
];

/** Somebody who has been through it comes in, as far as his sleeves let him. */
export const warning: Reaction = [
  { who: 'sleeper', mood: 'scared', pose: 'hide', meanwhile: true },
  { who: 'picture', to: { x: 0 }, seconds: 0.3, meanwhile: true },
  { who: 'visitor', to: { x: 90 }, seconds: 1, ease: 'sineOut', sound: 'lv316_step' },
  { who: 'husband', says: lines.over },
];
