/*
 * Describes, as lists of cues, what happens in the garden: how each planted thing changes the pig,
 * what he says to whatever comes too early, how lunch ends it all, and how bystanders answer. The
 * lists are plain data and do nothing until they are played. Each cue names a node from plots.tsx
 * or scene.tsx in who, so renaming a node there breaks its cue here. Six things lead to five
 * forms, because the peony is only stuck on top and leaves the form alone.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** How the garden gets its next form. */
const grows = (form: string): Cue => ({ who: 'state', look: form, how: 'jelly', sound: 'lv306_success' });
/**
 * A new face for the gardener while the other cues go on. The mood is optional in a Cue;
 * NonNullable makes it required here, so a call cannot leave it out.
 */
const gardener = (mood: NonNullable<Cue['mood']>): Cue => ({ who: 'grandpa', mood, meanwhile: true });

/** What each thing does to him, in the order in which one plants a garden. */
export const changes = {
  soil: [
    { who: 'dust', clip: 'popIn', sound: 'lv316_smokeS' },
    grows('1'),
    { who: 'dust', clip: 'fadeOut', meanwhile: true },
    gardener('puzzled'),
    { who: 'role', says: lines[7] },
  ],
  skunk: [
    { who: 'skunk', shown: false },
    { who: 'fart', clip: 'popIn', sound: 'lv306_fart' },
    gardener('dizzy'),
    grows('2'),
    { who: 'fart', clip: 'fadeOut', meanwhile: true },
    { who: 'role', says: lines[8] },
  ],
  rake: [
    { who: 'combs', shown: true, sound: 'lv306_comb', to: { x: 100, y: 170 }, seconds: 0.5 },
    { who: 'combs', to: { x: -150, y: 250 }, seconds: 0.2 },
    { who: 'combs', sound: 'lv306_comb', to: { x: 100, y: 170 }, seconds: 0.5 },
    { who: 'combs', clip: 'fadeOut', meanwhile: true },
    grows('3'),
    gardener('love'),
    { who: 'role', says: lines[9] },
  ],
  peony: [{ who: 'flower', clip: 'popIn', sound: 'lv306_success' }, gardener('weepy'), { who: 'role', says: lines[10] }],
  shovel: [
    { who: 'hits', shown: true, to: { y: 195, angle: -60 }, seconds: 0.2, ease: 'quadIn', sound: 'lv306_shovel' },
    grows('4'),
    { who: 'hits', clip: 'fadeOut', meanwhile: true },
    gardener('shocked'),
    { who: 'role', says: lines[11] },
    { who: 'red', to: { opacity: 0 }, seconds: 1 },
    { who: 'normal', clip: 'popIn' },
  ],
  can: [
    { who: 'pours', clip: 'popIn', sound: 'lv306_31_rain' },
    { who: 'rain', clip: 'fadeIn', wait: 0.8 },
    { who: 'rain', clip: 'fadeOut', meanwhile: true },
    { who: 'pours', clip: 'fadeOut', meanwhile: true },
    grows('5'),
    gardener('laughing'),
    { who: 'role', says: lines[12] },
  ],
} as const satisfies Readonly<Record<string, Reaction>>;

/** Whoever is too early hears what is missing. */
export const early = { rake: lines[14], peony: lines[15], shovel: lines[16], can: lines[17] } as const;

/** A garden that has been called for lunch. */
export const lunch: Reaction = [
  // Whoever has looked at the neighbours' sees the judge all the same.
  { who: 'view/picture', to: { x: 0 }, seconds: 0.5, ease: 'sineInOut', meanwhile: true },
  { who: 'dust', clip: 'popIn', sound: 'lv316_smokeS' },
  { who: 'flower', shown: false },
  { who: 'state', look: 'pig' },
  { who: 'pig', look: 'bliss' },
  { who: 'meal', shown: true, sound: 'lv306_31_eat' },
  { who: 'dust', clip: 'fadeOut' },
  { who: 'grandpa', mood: 'crying', says: lines[6] },
  { who: 'pig', look: 'fear' },
  { who: 'judge', walks: -256 },
  { who: 'minus', clip: 'popIn', meanwhile: true },
  { who: 'judge', mood: 'angry', says: lines[18] },
  { wait: 1 },
];

/**
 * The outer list holds answers in turn, and an inner list is one answer made of several cues. The
 * bare bed first swaps tomorrow for later, and after that just shakes the new sign. The sign that
 * forbids therefore needs its double brackets: without them the shaking trough would be a second
 * answer instead of part of the first. The gardener turns left because the pig is on that side of
 * him.
 */
export const asides: Answers = {
  hedge: [{ who: 'hedge', clip: 'jelly' }],
  coinBed: [{ who: 'coinBed', clip: 'shake', sound: 'lv316_money' }],
  bareBed: [
    [
      { who: 'tomorrow', shown: false },
      { who: 'later', clip: 'popIn' },
    ],
    { who: 'later', clip: 'shake' },
  ],
  scarecrow: [{ who: 'scarecrow', clip: 'wobble' }],
  // Whoever reads it sees what it is about.
  forbids: [
    [
      { who: 'forbids', clip: 'jelly', meanwhile: true },
      { who: 'trough', clip: 'shake' },
    ],
  ],
  frog: [{ who: 'frog', clip: 'jump', sound: 'lv306_31_frog' }],
  grandpa: [{ who: 'grandpa', facing: 'left', strikes: 'point' }],
};
