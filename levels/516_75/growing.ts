/*
 * Sets what each falling snack and each gate does to the score and to the child. Granny's side
 * adds and grandpa's side subtracts, so the two cancel out and only a steady choice gets far from
 * zero. The gates come as five pairs, in the order in which he grows. All links to the picture are
 * by name: prename, sign, seat, gear and the puffs must match nodes and keys in scene.tsx and
 * seats.ts.
 */
import type { ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import { type Growth, grow } from 'kits/runner/Rider';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { PADDED } from './drawings';
import { lines } from './lines';

/** Something puffs out of him, and whoever has cooked it is proud. */
const gulp = (puff: string, cook: string): Reaction => [
  { who: puff, clip: 'puff', meanwhile: true },
  { who: cook, clip: 'beat' },
];
/**
 * Both red snacks share this one object, reaction included, so an edit changes dj-1 and dj-3
 * alike.
 */
const fromGranny = { calc: '+', num: 25, from: 'granny', does: gulp('flame', 'granny') } as const;
/**
 * The number stays positive and calc carries the sign: a pepper and then a peach give +25 - 25 =
 * 0.
 */
const fromGrandpa = { calc: '-', num: 25, from: 'grandpa', does: gulp('mist', 'grandpa') } as const;

export const items: readonly ItemType[] = [
  { prename: 'dj-1', ...fromGranny },
  { prename: 'dj-2', ...fromGrandpa },
  { prename: 'dj-3', ...fromGranny },
  { prename: 'dj-4', ...fromGrandpa },
];

/**
 * Score, tone and crest are fixed here, so a pair of offers can differ only in its sign, the
 * growth and the words.
 */
const granny = (sign: string, growth: Growth, says: Line): Offer => ({
  calc: '+',
  num: 80,
  tone: 'red',
  crest: 'demon',
  sign,
  becomes: grow(growth, says),
});
/**
 * Mirrors granny's offer. For a red run the wrong gate costs 160 in all: the 80 not gained and the
 * 80 taken away.
 */
const grandpa = (sign: string, growth: Growth, says: Line): Offer => ({
  calc: '-',
  num: 80,
  tone: 'blue',
  crest: 'immortal',
  sign,
  becomes: grow(growth, says),
});

/**
 * Both gates of the first pair spread this, so he gets the same seat, height and pose whichever he
 * takes.
 */
const ONE = { seat: 'walker', up: 56, pose: 'cheer' } as const;
/**
 * The spread is shallow: an offer that added its own wears after it would replace this whole wears
 * object, age and outfit included.
 */
const THREE = { seat: 'tricycle', up: 40, pose: 'ride', wears: { age: 'child', tall: -1, hair: 'spiky', outfit: 'dungarees' } } as const;
/**
 * Unlike ONE and THREE this is a value for wears, not a growth to be spread.
 */
const SEVEN = { tall: 0 } as const;

/** Where it is soft, no wind gets under a robe. */
const SHELTERED = { train: 'none' } as const;

/** Chance decides who stands on which side. */
export const plates: readonly Offers[] = [
  {
    left: granny('horns', { ...ONE, mood: 'smug', wears: { hat: 'horns' } }, lines.horns),
    right: grandpa('halo', { ...ONE, mood: 'happy', wears: { hat: 'halo' } }, lines.halo),
  },
  {
    left: granny('gong', { ...THREE, mood: 'laughing', gear: { weapon: 'gong' } }, lines.gong),
    right: grandpa('whisk', { ...THREE, mood: 'smug', gear: { weapon: 'whisk' } }, lines.duster),
  },
  {
    left: granny('quilt', { mood: 'bored', wears: PADDED }, lines.quilt),
    right: grandpa('gauze', { mood: 'weepy', wears: { outfit: 'sage' }, gear: { train: 'gauze' } }, lines.gauze),
  },
  {
    left: granny('pig', { seat: 'pig', gear: SHELTERED, up: 70, mood: 'laughing', wears: SEVEN }, lines.pig),
    right: grandpa('cloud', { seat: 'cloud', gear: SHELTERED, up: 60, mood: 'shocked', wears: SEVEN }, lines.cloud),
  },
  {
    left: granny(
      'grannysArms',
      { mood: 'puzzled', wears: { hair: 'bun', hairColour: 'grey', extras: ['glasses'], outfit: 'apron', sewn: [] } },
      lines.asGranny,
    ),
    right: grandpa(
      'grandpasArms',
      { mood: 'puzzled', wears: { hair: 'bald', hairColour: 'white', beard: 'sage', outfit: 'knit', sewn: [] }, gear: { beard: 'long' } },
      lines.asGrandpa,
    ),
  },
];
