/*
 * Sets the score and the growth for each falling thing and each gate. Five pairs of gates bring
 * the boss up; the sixth has an empty growth and offers the two halves of one phrase, each with
 * the line for taking it alone. Red adds and blue subtracts, so a full red run has 5 * 80 = 400
 * from the gates and needs 27 catches of 20 to reach 940.
 */
import type { ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import { type Growth, grow } from 'kits/runner/Rider';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lines } from './lines';

/**
 * Catching the wrong colour costs twice a miss: 20 not gained and 20 taken away.
 */
const work = { calc: '+', num: 20, from: 'door', does: [{ who: 'steam', clip: 'puff' }] } as const;
const leisure = { calc: '-', num: 20, from: 'door', does: [{ who: 'yawn', clip: 'puff' }] } as const;

export const items: readonly ItemType[] = [
  { prename: 'dj-1', ...work },
  { prename: 'dj-2', ...leisure },
  { prename: 'dj-3', ...work },
  { prename: 'dj-4', ...leisure },
];

/**
 * The steps in also come before the growth, so the fruit is hidden before he changes. Left out,
 * also is empty and only the growth remains.
 */
const demon = (name: string, sign: string, growth: Growth, says: Line, also: Reaction = []): Offer => ({
  ...{ calc: '+', num: 80, tone: 'red', crest: 'demon' },
  ...{ name, sign, becomes: [...also, ...grow(growth, says)] },
});
/**
 * Same order of steps as the red side, with 80 taken away, so a blue run heads for a negative
 * total.
 */
const immortal = (name: string, sign: string, growth: Growth, says: Line, also: Reaction = []): Offer => ({
  ...{ calc: '-', num: 80, tone: 'blue', crest: 'immortal' },
  ...{ name, sign, becomes: [...also, ...grow(growth, says)] },
});

/** The basket is empty, and he has grown again. */
const DIGESTED: Reaction = [{ who: 'fruit', shown: false }];
/**
 * Spread into wears on both sides of the first pair, so age, size and hair do not depend on the
 * gate.
 */
const THREE = { age: 'child', tall: -1, hair: 'strands' } as const;

/** Chance decides who stands on which side. */
export const plates: readonly Offers[] = [
  {
    left: demon(
      '红领带',
      'tie',
      { up: 84, mood: 'smug', wears: { ...THREE, outfit: 'suit' }, gear: { yingzi: 'child', neck: 'tie' } },
      lines.tie,
      DIGESTED,
    ),
    right: immortal(
      '白睡袍',
      'gown',
      {
        up: 84,
        mood: 'happy',
        wears: { ...THREE, outfit: 'pyjamas', dyes: { main: 'white', legs: 'white' }, hat: 'beanie', hatDye: 'sky' },
        gear: { yingzi: 'child', neck: 'lapels' },
      },
      lines.gown,
      DIGESTED,
    ),
  },
  {
    left: demon('开会脸', 'meetingFace', { mood: 'furious', wears: { hair: 'short', hat: 'horns' } }, lines.meeting),
    right: immortal('放假脸', 'holidayFace', { mood: 'love', wears: { hair: 'short', hat: 'halo', extras: ['watch', 'flowerPin'] } }, lines.holiday),
  },
  {
    left: demon('大喇叭', 'horn', { pose: 'sitRaise', gear: { weapon1: 'megaphone', yingzi: 'demon' } }, lines.megaphone, [
      { who: 'nap', clip: 'heard', meanwhile: true },
    ]),
    right: immortal('保温杯', 'cup', { pose: 'sitRaise', gear: { weapon1: 'thermos', yingzi: 'immortal' } }, lines.thermos),
  },
  {
    left: demon('火箭椅', 'rocketChair', { seat: 'rocketChair', up: 84 }, lines.rocket),
    right: immortal('云沙发', 'cloudSofa', { seat: 'cloudSofa', up: 80 }, lines.cloud),
  },
  {
    left: demon('加班表', 'overtime', { gear: { weapon2: 'roster' } }, lines.roster),
    right: immortal('钓鱼竿', 'fishing', { gear: { weapon2: 'rod' } }, lines.rod),
  },
  {
    left: demon('带薪', 'pay', {}, lines.onlyPay),
    right: immortal('休假', 'leave', {}, lines.onlyLeave),
  },
];
