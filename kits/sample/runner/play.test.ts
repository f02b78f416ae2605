/*
 * Plays the run twice, once steered well and once not at all, and checks both endings.
 */
import { drive, openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';

const open = () => openScene(scene);

test('whoever catches what is good and takes the better gates wins', async () => {
  const level = await open();
  // Left is -50 at the first pair of gates, right is ÷2 at the second; each carrot takes off
  // another 10.
  await drive(level, { catches: ['carrot'], gates: ['left', 'right'], until: () => level.result });
  expect(level.result).toBe('won');
});

test('whoever does not move loses', async () => {
  const level = await open();
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('lost');
});
