/*
 * Plays the level from outside by dragging things to their takers and checks how it ends and what
 * is heard. The tests start from the right answer in OWNERS and override single entries; hand
 * waits for a thing and drags it, and share goes on until there is a result.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * 1 stands for role1, the wolf, and 2 for role2, the sheep. The order counts: things are awaited
 * one after another in it, and slice(0, 11) relies on the curlers being eleventh.
 */
const OWNERS = {
  jumper: 1,
  charcoal: 2,
  toffee: 1,
  moon: 2,
  textbook: 1,
  letter: 2,
  hooves: 1,
  jacket: 2,
  grass: 1,
  pillow: 2,
  curlers: 1,
  hurdle: 2,
  dryer: 1,
  leg: 2,
};
/**
 * A number becomes a role, so 2 is 'role2', while a string such as 'clouds' is taken as the target
 * itself. Overriding a key by spread keeps its place, so the order survives.
 */
const hand = async (level: Level, owners: Readonly<Record<string, number | string>>) => {
  for (const [thing, owner] of Object.entries(owners)) {
    await level.until(`items/${thing}`, { within: 20 });
    await level.drag(`items/${thing}`, typeof owner === 'number' ? `role${owner}` : owner);
  }
};
const share = async (level: Level, owners: Readonly<Record<string, number | string>>) => {
  await hand(level, owners);
  await level.until(() => level.result, { within: 30 });
};

test.each<Pace>(['usual', 'quick'])('a %s player gives the wolf curls and the sheep a leather jacket', async (player) => {
  const level = await openLevel('516_27', { player });
  await share(level, OWNERS);
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('a moon let go in the sky rises for the sheep, a pillow on the bed brings the man to her, and a hurdle before her feet is jumped', async () => {
  const level = await openLevel('516_27', { player: 'quick' });
  await share(level, { ...OWNERS, moon: 'clouds', pillow: 'bed', hurdle: 'track' });
  expect(level.result).toBe('won');
});

// One wrong gift is enough to lose, but the level still runs through all the others first.
test.each([{ leg: 1 }, { curlers: 2 }])('whoever gets %j is neither wolf nor sheep', async (wrong) => {
  const level = await openLevel('516_27');
  await share(level, { ...OWNERS, ...wrong });
  expect([level.result, level.sees('queue')]).toEqual(['lost', true]);
});

test('whoever wants the curlers back for the wolf hears that the sheep keeps them', async () => {
  const level = await openLevel('516_27', { player: 'quick' });
  const upToCurlers = Object.fromEntries(Object.entries(OWNERS).slice(0, 11));
  await hand(level, { ...upToCurlers, curlers: 2 });
  await level.until('items/hurdle', { within: 20 });
  await level.drag('sheep', 'wolf');
  await level.run({ seconds: 1 });
  expect(level.sounds).toContain(lines.keepsCurlers.clip);
});

test('a sheep has wool of her own, and the jumper comes back', async () => {
  const level = await openLevel('516_27');
  await level.until('jumper', { within: 20 });
  await level.drag('jumper', 'role2');
  await level.run({ seconds: 4 });
  expect([level.sees('jumper'), level.sees('charcoal')]).toEqual([true, false]);
});

test('whoever touches the sleepless man makes him cry', async () => {
  const level = await openLevel('516_27');
  await level.until('jumper', { within: 20 });
  await level.tap('father');
  await level.run({ seconds: 0.5 });
  expect(level.sounds).toContain('lv516_27_wool');
});

// Sounds pile up over the whole run, so the silence has to be checked before the hurdle goes to
// role1.
test('only the wolf has old hands jump first: the sheep in the queue is one herself', async () => {
  const level = await openLevel('516_27', { player: 'quick' });
  await hand(level, Object.fromEntries(Object.entries(OWNERS).slice(0, 11)));
  await level.until('items/hurdle', { within: 20 });
  await level.run({ seconds: 1 });
  await level.drag('items/hurdle', 'queued');
  await level.run({ seconds: 2 });
  expect(level.sounds).not.toContain(lines.beginner.clip);
  await level.drag('items/hurdle', 'role1');
  await level.run({ seconds: 1 });
  expect(level.sounds).toContain(lines.beginner.clip);
});
