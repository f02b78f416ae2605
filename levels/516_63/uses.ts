/*
 * Tells what happens when one of the level's things is used: all but the spade are given to Wang,
 * and the spade works on the bag. Two builders make most of the cue lists, weeps for a thing that
 * brings tears and laughs for a wrong one. What a thing needs on top goes in as partial cues
 * spread over the builder's defaults, so the order of the spreads decides which setting lasts.
 */
import type { Use } from 'kits/drag/PropReaction';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { hanky, heldDumplings, heldLeaflet, heldLolly, heldNote, heldPhoto, heldSpoon } from './drawings';
import { lines } from './lines';

/** What everybody wears here. */
export const BLACK_AND_WHITE = { outfit: 'groom', dyes: { legs: 'ink', shoes: 'orange' } } as const;

const ON_HER = { on: 'wang' } as const;
/**
 * Back to both standing and sad, without tears. Her hands are emptied through `hold` and
 * `wears.hold` alike, since things get there by either way: the onion by the first, the photo by
 * the second.
 */
export const composed: Reaction = [
  { who: 'tears', shown: false },
  { who: 'father', mood: 'sad', pose: 'stand' },
  { who: 'wang', mood: 'sad', pose: 'stand', hold: {}, wears: { hold: {} } },
];

/** She takes it, it all comes out, and it comes out as ice. */
export const weeps = (says: Line, acting: Cue, owner: Cue = {}): Reaction => [
  { who: 'father', mood: 'puzzled', pose: 'stand', ...owner, meanwhile: true },
  { who: 'tears', shown: true, meanwhile: true },
  // She may still hold what came before.
  { who: 'wang', hold: {}, wears: { hold: {} }, meanwhile: true },
  { who: 'wang', mood: 'crying', wears: { hold: { L: hanky } }, ...acting, sound: 'lv516_63_sob', meanwhile: true },
  { who: 'wang', says },
];
/** In the wrong place. */
const laughs = (says: Line): Reaction => [
  { who: 'tears', shown: false },
  { who: 'father', mood: 'laughing', pose: 'hush', meanwhile: true },
  { who: 'wang', mood: 'laughing', move: 'laugh', says },
];

/**
 * The spreads are shallow. The onion's `wears: {}` replaces the whole default `wears`, so the
 * hanky drops out of that cue; the photo puts `both` in place of `L` but keeps the crying mood.
 * The sob is written after `acting`, so an entry can't change it.
 */
export const uses = {
  onion: { ...ON_HER, does: weeps(lines.onion, { hold: 'onion', wears: {} }) },
  dumplings: {
    ...ON_HER,
    does: weeps(lines.dumplings, { mood: 'weepy', wears: { hold: { both: heldDumplings } } }, { mood: 'shocked', pose: 'plead' }),
  },
  photo: { ...ON_HER, does: weeps(lines.photo, { wears: { hold: { both: heldPhoto } } }, { mood: 'angry', pose: 'crossed' }) },
  spoon: { ...ON_HER, does: weeps(lines.spoon, { mood: 'weepy', wears: { hold: { R: heldSpoon } } }, { mood: 'shocked', pose: 'hips' }) },
  note: { ...ON_HER, does: weeps(lines.note, { wears: { hold: { both: heldNote } } }, { mood: 'smug', pose: 'point' }) },
  lolly: { ...ON_HER, after: 'spade', does: weeps(lines.lolly, { mood: 'shy', wears: { hold: { R: heldLolly } } }, { mood: 'dizzy' }) },
  spade: { is: 'helps', does: [{ who: 'bag', clip: 'fadeOut', sound: 'lv516_63_dig' }] },
  chicken: {
    ...ON_HER,
    is: 'fatal',
    does: [{ who: 'squeaker', shown: true, sound: 'lv516_63_squeak', meanwhile: true }, ...laughs(lines.chicken)],
  },
  leaflet: {
    ...ON_HER,
    is: 'fatal',
    does: [{ who: 'wang', mood: 'crying', wears: { hold: { L: heldLeaflet } }, says: lines.newOne }, ...laughs(lines.twice)],
  },
} as const satisfies Readonly<Record<string, Use>>;
