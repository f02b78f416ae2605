/*
 * Builds the lists of cues that act out the level, as plain data in which `who` is a node's name
 * or its path in the scene tree. Renaming or moving a node in the scene breaks the cues that point
 * at it. Fixed moments are constants, while those that depend on who is hungry, which food is
 * given or whether the father is free are functions. The teacher's watch goes through squeaks,
 * turns and writes, and the last of these has to undo what the others set up.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/**
 * These must match the names that Crow builds in the scene from its index. turns and writes both
 * go through this list, so that each halo shown is also hidden again.
 */
const CROWS = ['crow0', 'crow1', 'crow2'];
/**
 * Both figures need `angel` and `warned` among their Guises, for the cues built from this list ask
 * for those looks by key.
 */
const PUPILS = ['main', 'father'];
/**
 * Spreading first lets it take a Set as well as an array. 'crow1' becomes the path
 * 'crow1/bird/crow', and with nobody hungry the list is empty.
 */
export const crows = (hungry: Iterable<string>, look: string): Reaction =>
  [...hungry].map((crow) => ({ who: `${crow}/bird/crow`, look, meanwhile: true }));

/** Whoever is watched sees it coming. */
export const squeaks: Reaction = [
  { who: 'alert', clip: 'popIn', sound: 'lv630_16_chalk', meanwhile: true },
  { who: 'villain', look: 'listens', clip: 'shake', meanwhile: true },
  ...PUPILS.map((who) => ({ who, look: 'warned', meanwhile: true })),
];
/** Nobody has done anything, ever. */
export const turns: Reaction = [
  { who: 'alert', shown: false },
  { who: 'villain', look: 'looks', to: { scale: 1.3, y: -90 }, seconds: 0.15, sound: 'lv630_16_turns', meanwhile: true },
  { who: 'stare', clip: 'fadeIn', meanwhile: true },
  { who: 'cauldron', look: 'cold', meanwhile: true },
  ...PUPILS.map((who) => ({ who, look: 'angel', meanwhile: true })),
  ...CROWS.map((crow) => ({ who: `${crow}/bird/halo`, shown: true, meanwhile: true })),
];
/** There was no headmaster. */
export const returns: Reaction = [{ who: 'villain', shown: true, move: null, to: { x: 118 }, seconds: 0.15, meanwhile: true }, ...turns];
/**
 * Puts back what turns changed: the scale goes from 1.3 to 0.96 and y from -90 to -50, the values
 * she has in the scene. Her x is left alone. A null look drops the guise, but a father who is
 * already free must keep 'free', or he would sit there crying again without his chains.
 */
export const writes = (isFree: boolean): Reaction => [
  { who: 'alert', shown: false },
  { who: 'villain', look: null, to: { scale: 0.96, y: -50 }, seconds: 0.2, meanwhile: true },
  { who: 'stare', shown: false },
  { who: 'cauldron', look: 'bubbling', meanwhile: true },
  { who: 'main', look: null },
  { who: 'father', look: isFree ? 'free' : null },
  ...CROWS.map((crow) => ({ who: `${crow}/bird/halo`, shown: false })),
];

/**
 * Changes nothing that lasts: the safe shakes and the key beats, to point at what belongs to it.
 */
export const locked: Reaction = [
  { who: 'safedoor', clip: 'shake', sound: 'lv306_12_16', meanwhile: true },
  { who: 'yaoshi', clip: 'beat' },
];
/**
 * The bird seed is inactive in the scene until this pops it in, so it can't be fed to a crow
 * before the safe is open.
 */
export const safe: Reaction = [
  { who: 'safedoor', look: 'open', how: 'jelly', sound: 'lv316_open_cabinet', meanwhile: true },
  { who: 'main', mood: 'love', meanwhile: true },
  { who: 'lollies', clip: 'popIn', meanwhile: true },
  { who: 'niaoshi', clip: 'popIn' },
];
export const fridge: Reaction = [
  { who: 'fridge', look: 'open', how: 'jelly', sound: 'lv306_doorOpenLock', meanwhile: true },
  { who: 'main', mood: 'love', meanwhile: true },
  { who: 'huotuirou', clip: 'popIn', wait: 0.5 },
];
/** With its mouth full, nobody tells. */
const MEALS: Readonly<Record<string, string>> = { dangao: 'cake', niaoshi: 'seed', huotuirou: 'ham' };
/** It has seen nothing: the armband goes first. */
export const fed = (bird: string, food: string, line: Line): Reaction => [
  { who: `${bird}/beak/${MEALS[food]}`, clip: 'popIn', meanwhile: true },
  { who: 'main', mood: 'winking', strikes: 'sitRaise', meanwhile: true },
  { who: 'main', says: line, meanwhile: true },
  { who: `${bird}/crow`, look: 'runs', clip: 'jelly', sound: 'lv630_16_wy' },
  { who: `${bird}/armband`, clip: 'popOut' },
  { who: `${bird}/crow`, look: 'flies' },
  { who: bird, to: { x: 260, y: 260, opacity: 0 }, seconds: 0.7 },
  { who: bird, shown: false },
];
/** Whoever has got nothing tells. */
export const report = (hungry: readonly string[]): Reaction => [
  ...crows(hungry, 'startled'),
  ...PUPILS.map((who) => ({ who, look: 'warned', meanwhile: true })),
  { who: `${hungry[0]}/bird/crow`, clip: 'nod', sound: 'lv630_16_wy', says: lines.report },
];

/**
 * The chains shake only while they still hold him; once freed has faded them out there is nothing
 * left to shake.
 */
export const stuck = (isFree: boolean): Reaction => [
  { who: 'sash', clip: 'shake', meanwhile: true },
  ...(isFree ? [] : [{ who: 'chains', clip: 'shake' }]),
];
/**
 * The clips node is inactive until here, so its particles show only at the cut. The last cue beats
 * the lighter, as a hint at what to use later.
 */
export const freed: Reaction = [
  { who: 'father', look: 'free', meanwhile: true },
  { who: 'clips', shown: true, sound: 'lv511_10_cut' },
  { who: 'chains', clip: 'fadeOut' },
  { who: 'main', mood: 'shocked', says: lines.pilers },
  { who: 'lighter', clip: 'beat', meanwhile: true },
];
/**
 * The breath goes first, since shut may have left it on show. The scarecrow stands behind the sash
 * in the scene, so fading the sash is what uncovers it.
 */
export const open: Reaction = [
  { who: 'breath', shown: false },
  { who: 'sash', clip: 'fadeOut', sound: 'lv516_opendoor' },
  { who: 'scarecrow', clip: 'wobble' },
];
/** In the moonlight, with hat and tie, it looks like a headmaster. */
export const bang: Reaction = [
  { who: 'bangs', shown: true, sound: 'lv630_16_bang' },
  { who: 'crackers', clip: 'popOut', meanwhile: true },
  { who: 'main', look: null, mood: 'laughing', pose: 'sitCheer', meanwhile: true },
  { who: 'father', look: 'free', meanwhile: true },
  { who: 'scarecrow', clip: 'jump', meanwhile: true },
  { who: 'stare', shown: false },
  { who: 'alert', shown: false },
  { who: 'villain', look: 'pleased', clip: 'jump' },
  { who: 'main', says: lines.lighter, meanwhile: true },
  { who: 'villain', move: 'run', walks: 560 },
  { who: 'villain', shown: false },
  { who: 'meigongdao', clip: 'popIn' },
];
/**
 * The button is inactive in the scene and appears only here, so the homework has to be cut before
 * she can leave.
 */
export const cut: Reaction = [
  { who: 'main', mood: 'happy', pose: 'sitCheer', says: lines.knife, meanwhile: true },
  { who: 'tape', clip: 'popOut', sound: 'lv511_10_cut' },
  { who: 'zeros', clip: 'popIn' },
  { who: 'button', clip: 'popIn' },
];

/** A monitor sees everything, and writes it down. */
export const noted = (crow?: string): Reaction =>
  crow
    ? [
        { who: `${crow}/bird/note`, clip: 'popIn', meanwhile: true },
        { who: `${crow}/bird/crow`, clip: 'nod', wait: 0.8 },
        { who: `${crow}/bird/note`, clip: 'popOut' },
      ]
    : [];
/** Whoever is still hungry has seen food go by. */
export const beg = (hungry: Iterable<string>): Reaction => [
  ...[...hungry].map((crow): Cue => ({ who: `${crow}/bird/crow`, seems: 'runs', clip: 'jelly', wait: 1, meanwhile: true })),
  { sound: 'lv630_16_wy' },
];
/** Homework burns well, but not on her legs; what hangs out there is made for it. */
const notHere: Reaction = [
  { who: 'main', feels: 'scared', meanwhile: true },
  { who: 'crackers', clip: 'shake' },
];
/** Pliers are made for steel, and not for the paper on her legs. */
export const steel: Reaction = [
  { who: 'main', feels: 'puzzled', meanwhile: true },
  { who: 'chains', clip: 'shake' },
];
/** The window is still shut. */
export const shut: Reaction = [
  { who: 'breath', clip: 'fadeIn', sound: 'lv316_female_breath', wait: 1 },
  { who: 'breath', clip: 'fadeOut' },
];
/**
 * Keyed by the node that was hit; each value is a list of whole reactions, hence the double
 * brackets around the two cues for the chains. The tape lies across the girl, so both names share
 * one answer.
 */
export const refusals: Answers = {
  // There is a lock as well, but the key isn't for that one.
  chains: [
    [
      { who: 'father', feels: 'puzzled', meanwhile: true },
      { who: 'safedoor', clip: 'shake' },
    ],
  ],
  tape: [notHere],
  main: [notHere],
};
