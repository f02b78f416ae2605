import type { Figure } from 'art/components';
import { type Held, held } from 'art/figure';
import type { Node, Point } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import type { Board } from './boards';
import { purse } from './drawings';
import { leveldata as lines } from './lines';

/** What happens before the board is there. */
export const MAKES = {
  towel: [
    { who: 'kqs', shown: false, meanwhile: true },
    { who: 'shuini', shown: true, clip: 'shake', sound: 'lv622_hiss' },
    { who: 'shuini', shown: false, sound: 'lv622_ice' },
  ],
  snow: [
    { who: 'meinv', mood: 'dizzy', pose: 'sitHug', meanwhile: true },
    { who: 'shaker', shown: true, clip: 'shake', meanwhile: true },
    { who: 'seller', says: lines[6] },
    { who: 'shaker', shown: false, meanwhile: true },
    { who: 'sneeze', clip: 'heard', sound: 'pi', meanwhile: true },
    { who: 'meinv', clip: 'jelly', wears: { hat: null }, mood: 'shocked', meanwhile: true },
    // Up to the roof, where the snow lies.
    { who: 'hat', shown: true, to: { x: 250, y: 900 }, seconds: 0.7, ease: 'quadOut' },
    { who: 'hat', shown: false, meanwhile: true },
    { who: 'avalanche', clip: 'drop', sound: 'lv622_thud' },
    { who: 'avalanche', shown: false },
  ],
  door: [
    { who: 'cold', shown: false, meanwhile: true },
    { who: 'boxes', shown: true, clip: 'wobble', sound: 'fight', wait: 1 },
    { who: 'grumbler', look: 'startled', meanwhile: true },
    // What she has sold him hangs behind him.
    { who: 'yeti', to: { x: 62 }, seconds: 0.25 },
    { who: 'photo', says: lines[5] },
    { who: 'yeti', to: { x: 230 }, seconds: 0.4, sound: 'lv316_step' },
  ],
  table: [{ who: 'table', look: 'broken', how: 'jelly', sound: 'hammer_hit' }],
  sledge: [
    { who: 'sledge', clip: 'shake', sound: 'hammer_hit' },
    { who: 'sledge', shown: false },
  ],
  carton: [
    { who: 'shouji', clip: 'shake', sound: 'lv622_ring' },
    { who: 'shouji', shown: false, meanwhile: true },
    { who: 'offHook', shown: true, meanwhile: true },
    { who: 'meinv', mood: 'happy', pose: 'sitCall', hold: { R: 'telephone-receiver' }, meanwhile: true },
    { who: 'parcel', shown: true, from: { y: 700 }, seconds: 1.4, sound: 'lv622_chute' },
    { who: 'parachute', shown: false, meanwhile: true },
    { who: 'carton', look: 'squashed', how: 'jelly', sound: 'lv622_thud', meanwhile: true },
    { who: 'meinv', mood: 'shocked', pose: 'sit', hold: null, meanwhile: true },
    { who: 'dangling', shown: true, meanwhile: true },
    // Nobody has to wait until she has finished.
    { who: 'seller', says: lines[4], meanwhile: true },
    { wait: 0.6 },
    { who: 'parcel', shown: false },
  ],
  socks: [
    { who: 'meinv', mood: 'shy', pose: 'sitHug', sound: 'lv622_pull', meanwhile: true },
    { who: 'wazi', clip: 'fadeOut' },
  ],
} as const satisfies Record<Board, Reaction>;

/** What she has to offer for it. */
export const OFFERS: Partial<Record<Board, Cue['says']>> = { snow: lines[1], door: lines[2], towel: lines[3], socks: lines[7] };

/** Where her arm comes in as long as the doorway is open. */
export const SHOULDER = { x: -140, y: 104 };
interface Stop {
  /** Where she is, in the doorway. */
  readonly to: Cue['to'];
  /** Where her arm comes over the boards. */
  readonly arm: Point;
  /** How much of her there is room for. */
  readonly look: 'leans' | 'bends' | 'offers' | 'peeps';
  /** What 老钱 thinks of it. */
  readonly mood: Figure['mood'];
}
/** After so many boards. */
export const PATH: readonly Stop[] = [
  { to: { x: 10, y: -210, scale: 0.85 }, arm: { x: -84, y: -14 }, look: 'leans', mood: 'shocked' },
  { to: { x: 4, y: -250, scale: 0.95 }, arm: { x: -84, y: -14 }, look: 'bends', mood: 'scared' },
  { to: { x: 0, y: -280, scale: 1.02 }, arm: { x: -84, y: 48 }, look: 'offers', mood: 'angry' },
  { to: { x: 0, y: -290, scale: 1.02 }, arm: { x: -84, y: 48 }, look: 'offers', mood: 'smug' },
  { to: { x: 0, y: -322, scale: 1.14 }, arm: { x: -84, y: 110 }, look: 'peeps', mood: 'happy' },
  { to: { x: 0, y: -322, scale: 1.14 }, arm: { x: -84, y: 110 }, look: 'peeps', mood: 'laughing' },
  { to: { x: 0, y: -900 }, arm: { x: -84, y: 110 }, look: 'peeps', mood: 'love' },
];

/** Large enough for a whole kettle. */
const cup: Held = held('teacup-without-handle', 104);
export const refusals: Answers = {
  kqs: [
    [
      { who: 'meinv', wears: { hold: { R: cup } }, feels: 'love', strikes: 'sitRaise' },
      { who: 'meinv', hold: null },
    ],
  ],
  cuizi: [
    [
      { who: 'meinv', wears: { hold: { both: purse } }, feels: 'angry', strikes: 'sitHug' },
      { who: 'meinv', hold: null },
    ],
  ],
  quantao: [[{ who: 'shouji', clip: 'wobble', sound: 'lv622_ring' }]],
  // As soft as it is it closes no door: some water would help.
  shuini: [{ who: 'kqs', clip: 'jump', sound: 'lv622_hiss' }],
};

/** What lies about has its price, and with each try a better one. */
export const PRICES = { any: ['dear', 'fair', 'cheap'] } as const;
export const priced = (tag: Node, to: Point, look: string | undefined): Reaction => [
  { who: 'arm', shown: true },
  { who: 'hand', to, seconds: 0.22, ease: 'quadOut', sound: 'lv622_reach' },
  { who: tag, look: look ?? 'cheap', clip: 'sticks', sound: 'lv316_slap', meanwhile: true },
  { who: 'seller', feels: 'cheeky', meanwhile: true },
  { wait: 0.25 },
  { who: 'hand', to: { x: 0, y: 0 }, seconds: 0.22, ease: 'quadIn' },
  { who: 'arm', shown: false },
];

/** Silence, at last. */
export const silence: Reaction = [
  { who: 'meinv', mood: 'love', pose: 'sitCheer', wait: 1.2 },
  { who: 'meinv', mood: 'asleep', pose: 'sit', wait: 1 },
];
/** She never goes away without a head start. */
export const foot: Reaction = [
  { who: 'foot', shown: true, sound: 'break' },
  { who: 'through', clip: 'popIn', meanwhile: true },
  { who: 'price', clip: 'popIn' },
];
export const sold: Reaction = [
  { who: 'jieke', shown: false, meanwhile: true },
  { who: 'sold', clip: 'popIn', sound: 'lv622_ring', meanwhile: true },
  { who: 'meinv', mood: 'crying', pose: 'sitGasp' },
];
