/*
 * Plays level 316_17 through openLevel: clocks are dragged to places, the door or what surrounds
 * it is tapped, and simulated time runs on until there is a result. The tests pin down the win,
 * the loss of a player who leaves things unfinished, the reach of a drop and the guest's waiting
 * look.
 */
import { Figure } from 'art/components';
import { boxOf } from 'kits/drag/hits';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The guest and the nine things he waits for take one clock each; the tenth clock brings the sign
 * to 50年.
 */
const PLACES = ['flour', 'egg', 'guest', 'kitchen', 'chopsticks', 'bowl', 'onion', 'soup', 'cat', 'napkin'];

test.each<Pace>(['slow', 'quick'])('a %s player hurries everything along and opens the kitchen, fifty years too late', async (player) => {
  const level = await openLevel('316_17', { player });
  for (const place of PLACES) await level.drag('clocks', place);
  expect(level.texts).toContain('50年');
  await level.run({ seconds: 5 });
  // Ten clocks alone don't win: somebody has to knock.
  expect(level.result).toBeNull();
  await level.tap(player === 'quick' ? 'door' : 'hutWalls');
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('a kitchen that is not ready doesn’t open, and nothing takes two clocks', async () => {
  const level = await openLevel('316_17');
  for (const place of ['waiter', 'sign', 'kitchen', 'kitchen']) await level.drag('clocks', place);
  for (const part of ['door', 'hutWalls', 'hutRoof']) {
    await level.tap(level.place(part));
    // A rattle lasts 0.35 + 0.4 + 0.3 = 1.05 seconds, so it is over before the next tap.
    await level.run({ seconds: 1.5 });
  }
  expect(level.sounds.filter((name) => name === 'lv316_17_rattle')).toHaveLength(3);
  // Of the four drops only the first on the kitchen uses up a clock, which leaves nine of ten.
  expect([level.sees('cook'), level.at('clocks').children.filter(({ active, isMade }) => active && !isMade).length]).toEqual([false, 9]);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test.each(['chopsticks', 'soup', 'cat', 'napkin'])('a clock let go right below the %s is for that', async (place) => {
  const level = await openLevel('316_17');
  const { x, y, width } = boxOf(level.at(place));
  await level.drag('clocks', { x: x + width / 2, y: y - 25 });
  expect(level.texts).toContain('1小时');
});

test('who has no tag shows that he is waiting, too, until he has had his clock', async () => {
  const level = await openLevel('316_17');
  const guest = level.at('guest').the(Figure);
  const looks = async (): Promise<unknown[]> => {
    const seen = new Set<unknown>();
    // Ten seconds in steps of 0.25 catch a look that comes and goes.
    for (let i = 0; i < 40; i++) {
      await level.run({ seconds: 0.25 });
      seen.add(guest.face);
    }
    return [...seen];
  };
  expect(await looks()).toContain('bored');
  await level.drag('clocks', 'guest');
  await level.run({ seconds: 1 });
  expect(await looks()).not.toContain('bored');
});
