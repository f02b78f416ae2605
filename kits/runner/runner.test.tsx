import { Figure } from 'art/components';
import { drive, type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './Runner.scene';
import { type Bounds, bandOf, reckon, type Sum } from './sums';

test.each<[number, Sum, Bounds, number]>([
  [1770, { calc: 'x', num: 0.25 }, { whole: 'down' }, 442],
  [171, { calc: '÷', num: 2 }, { whole: 'down' }, 85],
  [235, { calc: '÷', num: 2 }, { whole: 'up', least: 0 }, 118],
  [155, { calc: '÷', num: 2 }, { least: 70 }, 77.5],
  [75, { calc: '-', num: 10 }, { least: 70 }, 70],
  [740, { calc: '+', num: 20 }, { most: 750 }, 750],
  [-900, { calc: '-', num: 20 }, {}, -920],
])('%i %o within %o gives %d', (value, sum, bounds, result) => {
  expect(reckon(value, sum, bounds)).toBe(result);
});

test.each([
  [100, 0, 1],
  [101, 1, 1],
  [300, 1, 2],
  [501, 3, 3],
])('%i lies in band %i, or in band %i if limits are reached', (value, band, reached) => {
  const limits = [100, 300, 500];
  expect([bandOf(limits, value), bandOf(limits, value, { reached: true })]).toEqual([band, reached]);
});

const count = (level: Level): number => Number.parseInt(level.texts.find((text) => text.endsWith('斤')) ?? '', 10);

test('whoever catches what is good and takes the better gates wins', async () => {
  const level = await openScene(scene);
  await drive(level, { catches: ['carrot'], gates: ['left', 'right'], until: () => level.result });
  // 200 - 3 × 10 - 50 - 3 × 10, and half of it
  expect([count(level), level.result]).toEqual([45, 'won']);
  expect(level.at('map/role/body/hero').the(Figure).look).toEqual({ build: 0 });
});

test('a hero in the middle passes between the gates, and catches only what comes there', async () => {
  const level = await openScene(scene);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('lost');
  expect(count(level)).toBeGreaterThan(120);
});

test('the hero is where the thumb is, and back in the middle when it lifts', async () => {
  const level = await openScene(scene);
  const hero = level.at('map/role');
  const finger = await level.touch('map/pad');
  await finger.moveTo({ x: 900, y: 300 });
  expect(hero.x).toBe(240);
  await finger.moveTo({ x: 1070, y: 300 });
  expect(hero.x).toBe(260);
  await finger.lift();
  expect(hero.x).toBe(0);
});
