/*
 * Holds what happens on stage, as lists of cues that name their nodes. The people and animals of
 * things.tsx play their entry of jobs when they get a slip. The controller takes hidden when a
 * cover has been opened: it plays the entry and only then lets the one behind it receive slips. It
 * also answers wrong tries from refusals. The names in the cues are plain strings, so renaming a
 * node means changing them here as well.
 */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { selfieLine } from './drawings';
import { lines } from './lines';

/** What becomes of those who get a slip. */
export const jobs = {
  octopus: [{ sound: 'lv509_15_fry' }, { who: 'boy', mood: 'laughing', says: lines.octopus }],
  grandpa: [
    { who: 'shells', shown: false },
    { who: 'stall', clip: 'popIn', sound: 'lv509_15_gull', meanwhile: true },
    { who: 'grandpa', pose: 'point', mood: 'smug', says: lines.grandpa },
  ],
  girl: [
    { who: 'castles', look: 1, how: 'jelly', sound: '300_ef_paper', meanwhile: true },
    { who: 'girl', pose: 'cheer', mood: 'laughing', says: lines.girl },
  ],
  granny: [
    { who: 'swept', shown: true, from: { x: -60 }, sound: 'lv509_15_sweep', meanwhile: true },
    { who: 'granny', hold: { L: 'broom' }, move: 'plaza', mood: 'laughing', says: lines.granny },
  ],
  dog: [{ sound: 'lv509_15_dog' }, { who: 'boy', mood: 'shocked', says: lines.dog }],
  crab: [{ sound: 'lv509_15_chop' }, { who: 'boy', mood: 'happy', says: lines.crab }],
  father: [
    { who: 'boy', mood: 'cheeky', says: lines.father, meanwhile: true },
    { who: 'leftovers', shown: true, clip: 'drop', wait: 1 },
    // With his eyes shut: so he is said to eat.
    { who: 'father', mood: 'asleep', sound: 'lv509_15_eat', meanwhile: true },
    { who: 'leftovers', to: { scaleY: 0 }, seconds: 0.7 },
    { who: 'hat', to: { y: 84 }, wait: 0.8 },
  ],
  seal: [{ sound: 'lv509_15_splash' }, { who: 'boy', mood: 'laughing', says: lines.seal }],
  heroine: [
    { who: 'heroine', wears: { hold: { R: selfieLine } }, facing: 'left', pose: 'offer', mood: 'winking', sound: 'lv509_15_camera', meanwhile: true },
    { who: 'heroine', to: { x: -154 } },
    { who: 'heroine', says: lines.heroine },
  ],
  teacher: [
    { who: 'blackboard', clip: 'popIn', meanwhile: true },
    { who: 'teacher', pose: 'point', mood: 'angry', meanwhile: true },
    { who: 'boy', mood: 'crying', says: lines.teacher },
  ],
} satisfies Record<string, Reaction>;

/** Who is behind what, and how they are caught. */
export const hidden: Readonly<Record<string, { who: string; does: Reaction }>> = {
  hat: {
    who: 'father',
    does: [
      { who: 'buried/face', shown: false },
      { who: 'father', mood: 'scared', sound: 'lv509_15_snore' },
    ],
  },
  wave: { who: 'seal', does: [{ who: 'seal', clip: 'popIn', sound: 'lv509_15_splash', meanwhile: true }] },
  tent: {
    who: 'heroine',
    does: [{ who: 'heroine', shown: true, sound: 'lv509_15_zip' }],
  },
  phone: {
    who: 'teacher',
    does: [
      { who: 'boy', mood: 'cheeky', hold: { R: 'telephone-receiver' }, meanwhile: true },
      { who: 'idea', shown: true, sound: 'lv509_15_dial', wait: 1.5 },
      { who: 'idea', shown: false },
      { who: 'bell', shown: true, clip: 'wobble', sound: 'lv509_15_bell' },
      { who: 'bell', shown: false },
      { who: 'boy', mood: 'shocked', hold: null, meanwhile: true },
      { who: 'teacher', shown: true, from: { x: 50 }, meanwhile: true },
    ],
  },
};

/**
 * The same cue for three people, with meanwhile set so that they point together. The const
 * assertion keeps 'point' a literal type instead of any string.
 */
const others: Reaction = ['girl', 'grandpa', 'granny'].map((who) => ({ who, strikes: 'point', meanwhile: true }) as const);
/**
 * The key is whoever was offered the slip, and the cue may move something else: for father it is
 * the hat that jumps. The controller hears of the same miss, finds that father belongs to the
 * cover hat, and shows how to pull it off. Under any there is a list of reactions, so others sits
 * in brackets of its own.
 */
export const refusals: Answers = {
  mother: [{ who: 'mother', mood: 'smug', says: lines.mother }],
  /** He is in charge here. */
  boy: [{ who: 'boy', mood: 'cheeky', strikes: 'shrug', says: lines.boy }],
  phone: [{ who: 'phone', clip: 'shake', sound: 'lv509_15_dial' }],
  father: [{ who: 'hat', clip: 'jump', sound: 'lv509_15_blow' }],
  wave: [{ who: 'wave', clip: 'shake', sound: 'lv509_15_splash' }],
  tent: [{ who: 'tent', clip: 'shake', sound: 'lv509_15_camera' }],
  any: [others],
};
