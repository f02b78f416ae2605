import type { Cue, Reaction } from 'kits/story/cues';

/** By the number of the thing. Most are uncovered by themselves and only need their sound. */
export const itemEvents: readonly Reaction[] = [
  [{ who: 'mother', mood: 'shocked', sound: 'lv516_51_gasp' }],
  [{ sound: 'lv306_1_3' }],
  [{ sound: 'lv516_51_dog' }],
  [{ sound: 'lv306_1_3' }],
  [{ sound: 'lv316_paper' }],
  [{ sound: 'lv516_51_ice' }],
  [{ sound: 'lv516_51_gasp' }],
  [{ sound: 'lv516_51_horn' }],
  [{ who: '9', look: 'playing', how: 'fill', sound: 'lv516_51_game' }],
  [
    { who: '10', look: 'emptied' },
    { who: 'paper', clip: 'popIn', sound: 'lv316_paper_spread' },
  ],
];

/** What 大勇 feels when so many secrets are out. */
export const nerves = ['smug', 'smug', 'smug', 'puzzled', 'shy', 'shy', 'shocked', 'scared', 'scared', 'weepy', 'crying'] as const;

/** What a tap opens, so that the magnifier can come near. */
export const openings = {
  window: { who: 'blind', look: 'up', how: 'rise', sound: 'lv516_51_blind' },
  9: { who: '9', look: 'lifted', how: 'jelly', sound: 'lv306_1_3' },
  10: { who: '10', look: 'open', how: 'jelly', sound: 'openBox' },
} as const satisfies Record<string, Cue>;

const both = (cue: Cue): Reaction => [
  { who: 'mother', ...cue, meanwhile: true },
  { who: 'father', ...cue },
];

/** The book has her hands already: no others may be seen below it. */
const behindBook: Cue = { who: 'mother', pose: 'sitHug', meanwhile: true };
const caughtOut: Reaction = [
  { who: 'mother', strikes: 'sitHug', mood: 'scared', meanwhile: true },
  { who: 'father', strikes: 'sitGasp', mood: 'scared' },
];
/** There is nothing to be seen at the door, but more to be heard. */
const knocksAgain: Cue = { who: 'knocks', clip: 'jelly', sound: 'lv516_51_knock' };
export const refusals = {
  /** One huge eye that looks away. */
  father: [{ who: 'father', mood: 'shocked', wait: 0.4 }],
  door: [knocksAgain],
  knocks: [knocksAgain],
  any: [caughtOut],
} as const;
/** It is very large, through a magnifier. */
export const crumbFound: Reaction = [
  { who: 'crumb', clip: 'popIn', wait: 0.7 },
  { who: 'crumb', clip: 'popOut' },
];

const comesIn = (mood: NonNullable<Cue['mood']>): Reaction => [
  { who: 'knocks', shown: false, sound: 'lv516_opendoor' },
  // His words may hide the letter box, but not whoever stands beside him.
  { who: '10/rect', shown: false },
  { who: 'child', shown: true, mood },
  { who: 'door', clip: 'fadeOut' },
  { who: 'child', move: 'walk', to: { x: 262, y: -290, scale: 0.86 }, seconds: 1.4, ease: 'quadOut', sound: 'lv316_step' },
  { who: 'child', move: null, pose: 'hips' },
];
/** He inspects, and they sit to attention. */
export const inspected: Reaction = [...comesIn('smug'), ...both({ mood: 'scared', pose: 'sitHug' })];
/** The evidence stays with the judge. */
export const punished: Reaction = [
  { who: 'home', shown: false },
  { who: 'punished', shown: true, sound: 'lv516_51_game', wait: 0.4 },
  { who: 'judge', clip: 'jump', meanwhile: true },
  { who: 'party', shown: true, sound: 'lv316_cheer' },
];
/** All sit as if painted. */
export const fooled: Reaction = [{ ...behindBook, mood: 'calm' }, { who: 'father', mood: 'calm', pose: 'sit' }, ...comesIn('puzzled')];
