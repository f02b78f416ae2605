/*
 * Sets the rules of the count: what a bottle gives, what each gate does to it, and which vessel it
 * earns. The controller hands these tables to the runner, and their cues name nodes of
 * `scene.tsx`.
 */
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Cue } from 'kits/story/cues';
import { lines } from './lines';
import { letters } from './ship';

export const GOAL = 360;

/** Whoever has lost one sees the next being written. */
export const items: readonly ItemType[] = [
  {
    prename: 'pinzi',
    calc: '+',
    num: 1,
    misses: [
      { who: 'glug', clip: 'gets', meanwhile: true },
      { who: 'role_mm', strikes: 'point', sound: 'lv516_58_err' },
    ],
  },
];

/**
 * `vessel` must be the name of a child of the `vessel` node. `hero` is spread last, so a band can
 * override the shared timing, and `says` is added only if given.
 */
const sails = (vessel: string, hero: Omit<Cue, 'who'>, parents: 'waving' | 'packed', says?: Band['says']): Band => ({
  becomes: [
    { who: 'vessel', look: vessel, meanwhile: true },
    { who: 'sail', shown: vessel === 'ship', meanwhile: true },
    { who: 'hero', seconds: 0.2, ease: 'backOut', meanwhile: true, ...hero },
    { who: 'role_bb', look: parents, meanwhile: true },
    { who: 'role_mm', look: parents, meanwhile: true },
    { who: 'craft', clip: 'jelly' },
  ],
  ...(says && { says }),
});
/**
 * Three limits part four bands: ring, raft from 40, boat from 120, ship from the goal on.
 */
export const limits = [40, 120, GOAL];
export const bands: readonly Band[] = [
  sails('ring', { to: { y: -52 }, wears: { extras: ['swimRing'], hat: null, hold: {} }, hold: null, mood: 'happy' }, 'waving'),
  sails(
    'raft',
    { to: { y: 62 }, wears: { extras: [], hat: null, hold: { L: letters.mother } }, hold: { R: 'broom' }, mood: 'laughing' },
    'waving',
    lines.homework,
  ),
  sails(
    'boat',
    { to: { y: 104 }, wears: { extras: [], hat: 'straw', hold: { L: letters.mother } }, hold: { R: 'umbrella' }, mood: 'smug' },
    'waving',
    lines.sunscreen,
  ),
  sails(
    'ship',
    { to: { y: 226 }, wears: { extras: [], hat: 'cap', hold: { L: letters.father } }, hold: { R: 'telescope' }, mood: 'cheeky' },
    'packed',
    lines.noodles,
  ),
];

const more = (calc: '+' | 'x', num: number): Offer => ({ calc, num, tone: 'green' });
const less = (calc: '-' | '÷', num: number): Offer => ({
  ...{ calc, num, tone: 'red' },
  becomes: [
    { who: 'hero', feels: 'shocked', wait: 1.2, meanwhile: true },
    { who: 'fled', clip: 'overtakes' },
  ],
});
/**
 * From 0, with ten bottles before each gate, the best way gives 60, 100, 220 and 460, so 470
 * arrives at the last one. Taking +200 at the fourth gives 430 and then 440, and -100 leaves 340,
 * short of 360. A `between` also makes the controller show the joint.
 */
export const plates: readonly Offers[] = [
  { left: more('+', 30), right: more('+', 50) },
  { left: more('+', 30), right: less('-', 30) },
  { left: more('x', 2), right: more('+', 100) },
  { left: more('+', 200), right: more('x', 2) },
  { left: less('-', 100), right: less('÷', 2), between: 76 },
];
