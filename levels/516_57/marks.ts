import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer } from 'kits/runner/GatePlate';
import type { Cue, Reaction } from 'kits/story/cues';
import { cap, rush } from './drawings';

export const START = 250;
export const GOAL = 750;

export const items: readonly ItemType[] = [
  // Somebody else has opened it.
  { prename: 'shu', calc: '+', num: 20, misses: [{ who: 'reader', clip: 'gets', meanwhile: true }] },
  { prename: 'shouji', calc: '-', num: 20, does: [{ who: 'hero', does: 'plaza', meanwhile: true }] },
];

/** Each gate marks her as she marks others. */
const marked = (mark: 'pass' | 'refuse', ...more: Reaction): Reaction => [
  ...more,
  { who: 'stamp', clip: 'marks' },
  { who: 'mark', look: mark, clip: 'popIn' },
  { wait: 1.3 },
  { who: 'mark', shown: false },
];
const FLEES: Reaction = [{ who: 'fled', clip: 'overtakes', meanwhile: true }];

/** The first three never harm, the last three never help: one of each comes. */
export const gates: readonly Offer[] = [
  { calc: '+', num: 20, tone: 'blue', becomes: marked('pass') },
  { calc: 'x', num: 1.5, tone: 'blue', becomes: marked('pass') },
  { calc: 'x', num: 1, tone: 'grey', becomes: [{ who: 'stamp', clip: 'goesHome' }] },
  { calc: '÷', num: 2, tone: 'red', becomes: marked('refuse', ...FLEES) },
  { calc: '-', num: 50, tone: 'red', becomes: marked('refuse') },
];

/** A book is as high as this, and the seat below them. */
const BOOK = 20;
const SEAT = 52;

/** The more she has read, the higher she sits. */
const sits = (count: number, hero: Omit<Cue, 'who'>): Band => ({
  becomes: [
    ...Array.from({ length: 7 }, (_, i) => ({ who: `book${i}`, shown: i < count, meanwhile: true })),
    { who: 'hero', to: { y: SEAT + count * BOOK }, seconds: 0.2, ease: 'backOut', meanwhile: true, ...hero },
    { who: 'hood', to: { y: count > 6 ? 26 : 0, angle: count > 6 ? 4 : 0 }, seconds: 0.2, meanwhile: true },
    { who: 'car', clip: 'jelly' },
  ],
});

export const limits = [250, 350, 500, 700];
export const bands: readonly Band[] = [
  sits(0, { mood: 'sleepy', wears: { hat: null, sewn: [] } }),
  sits(1, { mood: 'puzzled', wears: { hat: 'cap', sewn: [] } }),
  sits(2, { mood: 'happy', wears: { hat: 'cap', sewn: [] } }),
  sits(4, { mood: 'angry', wears: { hat: 'headband', sewn: [{ bone: 'fringe', art: rush, isHigh: true }] } }),
  sits(7, { mood: 'laughing', wears: { hat: null, sewn: [{ bone: 'fringe', art: cap, isHigh: true }] } }),
];
