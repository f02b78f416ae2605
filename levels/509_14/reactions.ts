import type { Reaction } from 'kits/story/cues';
import { onceThrough } from 'kits/story/InTurn';
import type { Answers } from 'kits/story/StoryLevel';
import { lead, phone } from './drawings';
import { lines } from './lines';

/** Where the garden gate is, and where he stands. */
const [GATE, HOME] = [-275, -110];
const off: Reaction = [
  { who: 'gate', look: 'open', sound: 'lv509_14_steps', meanwhile: true },
  { who: 'dog', clip: 'jump', meanwhile: true },
  { who: 'dog', to: { x: GATE, opacity: 0 } },
  { who: 'gate', look: 'shut', meanwhile: true },
];
const back: Reaction = [{ who: 'dog', clip: 'jump', to: { x: HOME, opacity: 255 } }];

/** What his five wishes make of him. What is said comes when the next note may be taken. */
export const served: readonly Reaction[] = [
  [
    { who: 'dogs', look: 'manager', how: 'jelly', meanwhile: true },
    { who: 'office', shown: true, from: { y: 20 }, meanwhile: true },
    { who: 'tie', shown: true, from: { y: 20 } },
    { who: 'wish', look: 1, how: 'pop', meanwhile: true },
    { who: 'mother', mood: 'laughing', says: lines.tie, meanwhile: true },
  ],
  [
    { who: 'father', mood: 'shocked', meanwhile: true },
    { who: 'shades', shown: true, from: { y: 20 } },
    { who: 'wish', look: 2, how: 'pop', meanwhile: true },
    { who: 'father', mood: 'sleepy', says: lines.shades, meanwhile: true },
  ],
  [
    { who: 'pass', shown: true, from: { y: 20 } },
    { who: 'wish', look: 3, how: 'pop', meanwhile: true },
    { who: 'mother', mood: 'smug', says: lines.pass, meanwhile: true },
  ],
  [
    { who: 'wish', look: null, meanwhile: true },
    { who: 'dog', clip: 'jump', sound: 'lv509_14_0', meanwhile: true },
    { who: 'boss', mood: 'happy', wait: 1 },
    ...off,
    { who: 'briefcase', shown: true },
    ...back,
    { who: 'wish', look: 4, how: 'pop', meanwhile: true },
    { who: 'father', mood: 'sad', says: lines.briefcase, meanwhile: true },
  ],
  [
    { who: 'wish', look: null, meanwhile: true },
    { who: 'bone', shown: true, from: { y: 20 } },
    { who: 'boss', mood: 'laughing', sound: 'lv509_14_horn', meanwhile: true },
    ...off,
    { who: 'wages', shown: true },
    ...back,
    { who: 'boss', pose: 'wave', says: lines.wages },
  ],
];

/** What her and his share of the wages makes of them. */
export const agent: Reaction = [
  { who: 'mother', wears: { outfit: 'blouse', hold: { L: phone, R: phone } }, pose: 'stand', mood: 'laughing', clip: 'jelly', sound: 'lv306_4_4' },
  { who: 'mother', says: lines.mother },
];
export const employed: Reaction = [
  { who: 'toes', shown: false },
  { who: 'pillow', shown: false },
  { who: 'towel', shown: true, meanwhile: true },
  {
    who: 'father',
    wears: { outfit: 'suit', hold: { R: lead } },
    pose: 'stand',
    mood: 'happy',
    to: { x: -438, y: -502, scale: 0.7 },
    sound: 'clean_over',
  },
  { who: 'father', says: lines.father },
];

/** What the key is for. */
export const keyhole: Reaction = [
  { who: 'box', clip: 'jelly', meanwhile: true },
  { who: 'cat', clip: 'jelly' },
];
/** The key to a prize that nobody in this house has ever won. */
export const unlocked: Reaction = [
  { who: 'father', mood: 'laughing', meanwhile: true },
  { who: 'box', look: 'open', how: 'jelly', sound: '300_ef_door_open_lock', meanwhile: true },
  { who: 'cat', look: 'startled', to: { x: -316, y: -324 }, seconds: 0.3, sound: 'lv509_14_cat', meanwhile: true },
  { who: 'packet', clip: 'popIn' },
];

/** From now on he can afford it. */
export const payDay: Reaction = [
  { who: 'notes', from: { y: 20 }, sound: 'lv509_14_jingle', meanwhile: true },
  { who: 'box', clip: 'fadeOut', meanwhile: true },
  { who: 'cat', look: 'sits', to: { x: -84, y: -440 }, meanwhile: true },
  // His hands are free, and nothing hides whoever comes to work for him.
  ...['wages', 'bone', 'briefcase'].map((who) => ({ who, clip: 'popOut', meanwhile: true })),
];

/** It is for him. */
export const leans: Reaction = [{ who: 'dog', clip: 'nod', sound: 'lv509_14_0' }];
/** Neither money nor a key helps: he wants somebody who works. */
const hoots: Reaction = [{ who: 'boss', feels: 'furious', sound: 'lv509_14_horn' }];
const greets: Reaction = [{ who: 'boss', feels: 'love', sound: 'lv509_14_horn' }];
/** First the dog, then the others. */
export const refusals: Answers = {
  mother: onceThrough<Reaction>([{ who: 'mother', mood: 'happy', says: lines.motherWaits }], leans),
  father: onceThrough<Reaction>([{ who: 'father', mood: 'sleepy', says: lines.fatherWaits }], leans),
  /** The box, and the cat on it, who only sleeps as long as that is shut. */
  shut: [{ who: 'cat', clip: 'jelly', sound: 'lv509_14_snore' }],
  open: [{ who: 'cat', clip: 'jelly', sound: 'lv509_14_cat' }],
  /** Money wakes it for a moment only. */
  cat: [{ who: 'cat', seems: 'startled', sound: 'lv509_14_cat', wait: 0.7 }],
  /** He needs no key. */
  dog: [{ who: 'dog', clip: 'shake', sound: 'lv509_14_0' }],
  boss: [hoots],
  car: [hoots],
  any: [leans],
};
/** Nobody waits for him any more. */
export const laterRefusals: Answers = {
  boss: [greets],
  car: [greets],
  /** It has had its share at the table. */
  cat: [{ who: 'cat', clip: 'jelly', sound: 'lv509_14_cat' }],
  any: [leans],
};
