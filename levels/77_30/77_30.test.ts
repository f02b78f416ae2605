import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player gives notice to eight tenants', async (player) => {
  const level = await openLevel('77_30', { player });
  await level.run({ seconds: 1 });
  // Whoever is brushed has to go as well.
  await level.drag('brush', 'boss_1');
  await level.until(() => level.sees('boss_1/mark'));
  await tapAll(level, 'grandpa_3', 'milk', 'neighbour_5');
  for (const _ of [1, 2]) {
    await level.tap('uvula');
    // As soon as it hangs still.
    await level.run({ seconds: 0.5 });
  }
  // The brush rings it as well as a finger.
  await level.drag('brush', 'uvula');
  await level.until('guard_6');
  await level.tap('guard_6');
  // Nobody sleeps there any more.
  await level.drag('brush', 'uvula');
  await level.run({ seconds: 1 });
  expect(level.sees('boots')).toBe(false);
  await lookAtEnd(level, 'left');
  await level.drag('glass', 'wok');
  await level.drag('glass', 'pool');
  await level.until('heroine_8');
  // Of whoever bathes only the face is seen.
  await level.tap(level.place('pool'));
  await level.tap('granny_2');
  await lookAtEnd(level, 'right');
  await level.tap('zombie_4');
  expect(level.result).toBeNull();
  // Right above its crown lies the tongue.
  await level.drag('brush', level.at('sticky').toWorld({ x: 0, y: 275 }));
  await level.until('agent_7');
  await level.tap('agent_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('a bell that still swings shakes whoever sleeps on it, and not the whole mouth', async () => {
  const level = await openLevel('77_30');
  await level.run({ seconds: 1 });
  // There it hangs before the upper teeth.
  const top = level.at('uvula').toWorld({ x: 0, y: -110 });
  for (const _ of [1, 2]) await level.tap(top);
  await level.run({ seconds: 0.2 });
  expect(level.sounds).toContain('lv77_30_bell');
  expect(level.sounds).not.toContain('lv77_30_giggle');
});
