import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player looks for yellow caps, and gets more of them than she has lost', async (player) => {
  const level = await openLevel('77_45', { player });
  const call = async (...names: readonly string[]): Promise<void> => {
    for (const name of names) await level.tap(name);
  };
  const pull = async (to: 'left' | 'right'): Promise<void> => {
    for (const _ of [1, 2, 3]) await level.swipe({ x: to === 'left' ? 1040 : 40, y: 1500 }, to, { distance: 1000 });
    await level.run({ seconds: 0.5 });
  };
  await level.run({ seconds: 1 });
  await call('sleeper_1', 'chick', 'typo_9', 'ticket_8', 'office_6');
  await pull('left');
  await call('potato_3', 'balloon', 'builder', 'snack_10', 'emperor_7');
  await pull('right');
  await call('picnic_2', 'sign', 'queue_4');
  expect(level.result).toBeNull();
  await level.swipe({ x: 700, y: 1500 }, 'left', { distance: 400 });
  await level.run({ seconds: 0.5 });
  await call('ear_5');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
