import { openLevel } from 'testing';
import { expect, test } from 'vitest';

const open = () => openLevel('327_19');

test('a bone wins', async () => {
  const level = await open();
  await level.drag('broccoli', 'room/sofa/dog');
  await level.drag('bone', 'room/sofa/dog');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('whoever only talks runs out of time', async () => {
  const level = await open();
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
