import type { Figure } from 'art/components';
import type { ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lines } from './lines';

const gulp = (puff: string): Reaction => [{ who: puff, clip: 'puff' }];
const fromGranny = { calc: '+', num: 20, from: 'granny', does: gulp('flame') } as const;
const fromGrandpa = { calc: '-', num: 20, from: 'grandpa', does: gulp('mist') } as const;

export const items: readonly ItemType[] = [
  { prename: 'dj-1', ...fromGranny },
  { prename: 'dj-2', ...fromGrandpa },
  { prename: 'dj-3', ...fromGranny },
  { prename: 'dj-4', ...fromGrandpa },
];

interface Growth {
  /** What he sits in, and how high: his head stays where it was. */
  readonly seat?: string;
  readonly up?: number;
  readonly gear?: string;
  readonly wears?: Figure['look'];
  readonly pose?: Figure['pose'];
}

/** He has grown, and has something to say about it. */
const grow = ({ seat, up, gear, wears, pose }: Growth, says: Line): Reaction => [
  ...(seat ? (['seat', 'rim'] as const).map((who) => ({ who, look: seat, meanwhile: true })) : []),
  ...(gear ? [{ who: 'gear', look: gear, meanwhile: true }] : []),
  { who: 'map/role/body', clip: 'jelly', sound: '300_ef_findS_2', meanwhile: true },
  { who: 'hero', mood: 'happy', ...(wears && { wears }), ...(pose && { pose }), ...(up && { to: { y: up }, seconds: 0.1 }) },
  { who: 'hero', says },
];

const granny = (sign: string, growth: Growth, says: Line): Offer => ({ calc: '+', num: 80, tone: 'red', sign, becomes: grow(growth, says) });
const grandpa = (sign: string, growth: Growth, says: Line): Offer => ({ calc: '-', num: 80, tone: 'blue', sign, becomes: grow(growth, says) });

const ONE = { seat: 'walker', up: 56, pose: 'cheer' } as const;
const THREE = { seat: 'tricycle', up: 40, pose: 'ride', wears: { age: 'child', tall: -1, hair: 'spiky', outfit: 'dungarees' } } as const;
const SEVEN = { tall: 0 } as const;

/** Chance decides who stands on which side. */
export const plates: readonly Offers[] = [
  {
    left: granny('horns', { ...ONE, wears: { hat: 'horns' } }, lines.horns),
    right: grandpa('halo', { ...ONE, wears: { hat: 'halo' } }, lines.halo),
  },
  {
    left: granny('gong', { ...THREE, gear: 'gong' }, lines.gong),
    right: grandpa('duster', { ...THREE, gear: 'duster' }, lines.duster),
  },
  {
    left: granny('quilt', { wears: { outfit: 'coat' } }, lines.quilt),
    right: grandpa('gauze', { wears: { outfit: 'sage' } }, lines.gauze),
  },
  {
    left: granny('pig', { seat: 'pig', up: 70, wears: SEVEN }, lines.pig),
    right: grandpa('cloud', { seat: 'cloud', up: 60, wears: SEVEN }, lines.cloud),
  },
  {
    left: granny('grannysArms', { wears: { hair: 'bun', hairColour: 'grey', extras: ['glasses'], outfit: 'apron' } }, lines.asGranny),
    right: grandpa('grandpasArms', { wears: { hair: 'bald', hairColour: 'white', beard: 'full', outfit: 'knit' } }, lines.asGrandpa),
  },
];
