import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const ROPES = ['cat', 'johns', 'beard', 'jump', 'scarf', 'bill'];

test.each<Pace>(['quick', 'slow'])('a %s player ties seven long things together, and the neighbour takes the lift', async (player) => {
  const level = await openLevel('624', { player });
  for (const rope of ROPES) await level.drag(rope, 'meinv/rect');
  await level.tap('bin');
  await level.drag('plait', 'meinv/rect');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('neighbour')]).toEqual(['won', true]);
});

test('the rope that snores is no rope', async () => {
  const level = await openLevel('624');
  await level.drag('scarf', 'bin');
  await level.drag('tail', 'bin');
  await level.drag('scarf', 'way');
  expect([level.result, level.sees('scarf')]).toEqual([null, false]);
  await level.drag('tail', 'meinv/rect');
  await level.until(() => level.result);
  expect([level.result, level.sees('awake')]).toEqual(['lost', true]);
});

test('whoever pulls the lock out of the bin and up to her has given her the plait', async () => {
  const level = await openLevel('624');
  await level.drag('bin', 'meinv/rect');
  await level.until('target/step_1', { within: 3 });
  expect(level.sees('plait')).toBe(false);
});

test('a tap on her mirror is no tap on the ivy behind it', async () => {
  const level = await openLevel('624');
  for (const rope of ROPES) await level.drag(rope, 'meinv/rect');
  await level.run({ seconds: 4 });
  await level.tap('mirror');
  await level.run({ seconds: 0.5 });
  expect(level.texts.filter((text) => text.includes('藤'))).toEqual([]);
});

test('whoever takes the skipping rope where it swings highest gets it, and not the dragon behind it', async () => {
  const level = await openLevel('624');
  const [rope] = level.at('jump').children;
  await level.until(() => rope && rope.scaleY < -0.95, { within: 3 });
  const { x, y, width, height } = rope?.seenBox() ?? level.at('girl').worldBox();
  await level.drag({ x: x + width / 2, y: y + height - 6 }, 'meinv/rect');
  expect(level.sees('jump')).toBe(false);
});
