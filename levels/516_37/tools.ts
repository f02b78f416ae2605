/*
 * Ties each tool to the doors it opens and to the cues that play there. Doors count from 0 and
 * tool nodes from 1, so tool 1 opens door0 and tool 10 opens door9. `does` takes a door's name and
 * returns steps that run in order, where `meanwhile` lets the next one start at once. The kicked
 * door stands outside the table, with `kick` and `reaches`.
 */
import type { Cue, Reaction } from 'kits/story/cues';

/** In the order in which they open. */
export const DOORS = Array.from({ length: 10 }, (_, i) => `door${i}`);
/** Their paths, for what is dropped on them. */
export const WAYS = DOORS.map((name) => `doors/${name}`);
/** Who else has an answer to it. */
export const OTHERS = ['sheep', 'role2', 'booth/curtain'];
/**
 * No entry of TOOLS lists 8. `kick` builds both its cues from this number, so it has to stay an
 * index into DOORS.
 */
export const KICKED = 8;

interface Tool {
  /** Steps whose door it opens. */
  readonly opens: readonly number[];
  /** What is seen on that door. */
  readonly does: (door: string) => Reaction;
}
/**
 * `to` names a place, not a distance: with `from` at 0 the node ends at y 50, whatever its y was
 * before.
 */
const rises = (who: string, from = 0): Cue => ({ who, to: { y: from + 50, opacity: 0 }, seconds: 0.5 });
/**
 * Tools 4 and 8 both open doors 3 and 7, so either may go first. Both doors therefore need the
 * parts of both reactions: `cuteff`, `whole`, `cut` and `hubble`.
 */
const soft = [3, 7];

/** By the names of their nodes. */
export const TOOLS: Readonly<Record<string, Tool>> = {
  1: {
    opens: [0],
    does: (door) => [
      { who: 'turning', clip: 'popIn', sound: 'lv516_37_key' },
      { who: 'turning', to: { angle: 90 }, seconds: 0.3 },
      { who: 'turning', shown: false },
      { who: 'lock', to: { y: 120, opacity: 0 }, seconds: 0.6, ease: 'quadIn' },
      { who: door, clip: 'fadeOut' },
    ],
  },
  2: {
    opens: [1],
    // The cracks wait until the hammer is back at angle 0. It then fades during the 0.7 seconds in
    // which the broken glass can be seen.
    does: (door) => [
      { who: 'striking', shown: true, to: { angle: -65 }, seconds: 0.3 },
      { who: 'striking', to: { angle: 0 }, seconds: 0.2, ease: 'quadIn' },
      { who: 'cracked', shown: true, sound: 'lv511_10_broken' },
      { who: 'striking', clip: 'fadeOut', meanwhile: true },
      { wait: 0.7 },
      rises(door),
    ],
  },
  3: {
    opens: [2],
    does: (door) => [
      { who: 'sucking', clip: 'popIn', sound: 'lv511_10_dust' },
      { who: 'guard0', to: { scale: 0 }, seconds: 0.5, ease: 'quartIn' },
      { who: 'sucking', to: { x: 70 }, seconds: 0.3, sound: 'lv511_10_dust' },
      { who: 'guard1', to: { scale: 0 }, seconds: 0.5, ease: 'quartIn' },
      { who: 'sucking', clip: 'jelly' },
      rises(door),
    ],
  },
  4: {
    opens: soft,
    // The paths begin with the door's name because two doors have parts of the same names. The
    // halves drift apart together, since the first is marked `meanwhile`.
    does: (door) => [
      { who: `${door}/cuteff`, shown: true, from: { y: 200 }, seconds: 0.3, sound: 'lv511_10_cut' },
      { who: `${door}/cuteff`, shown: false },
      { who: `${door}/whole`, shown: false },
      { who: `${door}/cut`, shown: true },
      { who: `${door}/cut/right`, to: { x: 60, y: -50, opacity: 0, angle: -8 }, seconds: 0.5, meanwhile: true },
      { who: `${door}/cut/left`, to: { x: -60, y: 50, opacity: 0, angle: 8 }, seconds: 0.5 },
      { who: door, clip: 'fadeOut' },
    ],
  },
  5: {
    opens: [4],
    does: (door) => [
      { who: 'eff', shown: true, to: { y: -220 }, seconds: 0.7, sound: 'lv516_37_zip' },
      { who: 'eff', shown: false, sound: 'lv511_10_lsm' },
      { who: 'mask', to: { x: -150, y: -300, angle: -24, opacity: 0 }, seconds: 0.8, ease: 'quadIn' },
      { who: door, shown: false },
    ],
  },
  6: {
    opens: [5],
    // The ice shrinks for 0.8 seconds. The swan leaves after 0.3 and takes 0.9, so at 1.2 the ice
    // is done before the door fades.
    does: (door) => [
      { who: 'flame', clip: 'popIn', sound: 'lv511_10_fire' },
      { who: 'ice', to: { scaleY: 0.1, y: -210 }, seconds: 0.8, ease: 'quadIn', meanwhile: true },
      { wait: 0.3 },
      { who: 'swan', to: { x: 120, y: 260, opacity: 0 }, seconds: 0.9, ease: 'quadIn' },
      { who: door, clip: 'fadeOut' },
    ],
  },
  7: {
    opens: [6],
    does: (door) => [{ who: 'barrier', look: 'open', clip: 'jelly', sound: 'lv511_10_sm' }, { wait: 0.3 }, rises(door)],
  },
  8: {
    opens: soft,
    // Both parts rise by the same values in the same time, so the shrunken door seems to float off
    // inside the bubble.
    does: (door) => [
      { who: `${door}/hubble`, clip: 'popIn', sound: 'lv511_10_bubble' },
      { who: `${door}/whole`, to: { scale: 0.55 }, seconds: 0.3 },
      { who: `${door}/whole`, to: { y: 180, opacity: 0 }, seconds: 0.6, ease: 'quadIn', meanwhile: true },
      { who: `${door}/hubble`, to: { y: 180, opacity: 0 }, seconds: 0.6, ease: 'quadIn' },
      { who: door, clip: 'fadeOut' },
    ],
  },
  10: {
    opens: [9],
    does: (door) => [{ who: 'blast', clip: 'swells', sound: 'lv511_10_bomb' }, { who: 'blast', shown: false }, rises(door)],
  },
};
/** It shakes, thinks, and opens at last. */
export const kick: Reaction = [{ who: `door${KICKED}`, clip: 'wavers', sound: 'lv511_10_sm' }, rises(`door${KICKED}`)];
/** By itself, and back to where it hung. */
export const reaches: Reaction = [
  { wait: 0.3 },
  { who: 'legrect', to: { x: 0, y: -60 }, seconds: 0.2, ease: 'backOut' },
  { who: 'legrect', to: { x: -212, y: -354 }, seconds: 0.4, meanwhile: true },
  ...kick,
];
