/*
 * Plays the level from outside, by taps and drags, and checks the result, what is visible or what
 * was heard. A table of owners drives most of it: share opens the chest once for each key and
 * hands that thing to its role. One run wins, one loses through a single wrong owner, one stops
 * after five things, and the last skips share to bring everything out first.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const OWNERS = { menu: 2, phone: 2, ticket: 1, noodles: 2, shoes: 2, ball: 2, octopus: 1, book: 1, shell: 1, flower: 2, tail: 1, bowl: 1 };
/**
 * Keys are played in the order they are written, so each thing has to be out when its turn comes.
 * The 4 seconds leave time for the reaction before the next tap.
 */
const share = async (level: Level, owners: Readonly<Record<string, number>>) => {
  await level.until('boxrect');
  await level.run({ seconds: 1 });
  for (const [thing, owner] of Object.entries(owners)) {
    await level.tap('boxrect');
    await level.run({ seconds: 0.6 });
    await level.drag(thing, `role${owner}`);
    await level.run({ seconds: 4 });
  }
};

test.each<Pace>(['usual', 'quick'])('a %s player sends the teacher to sea, and school begins', async (player) => {
  const level = await openLevel('516_36', { player });
  await share(level, OWNERS);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('whoever has feet and takes the shoes as well stays ashore', async () => {
  const level = await openLevel('516_36');
  // Overriding a key after a spread keeps its place, so the shoes still come fifth.
  await share(level, { ...OWNERS, shoes: 1 });
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('lost')]).toEqual(['lost', true]);
});

test('whoever wants the shoes back from the teacher hears that she keeps them', async () => {
  const level = await openLevel('516_36');
  const { menu, phone, ticket, noodles } = OWNERS;
  await share(level, { menu, phone, ticket, noodles, shoes: 1 });
  await level.drag('saoba', 'role2');
  await level.run({ seconds: 1 });
  expect(level.sounds).toContain(lines.confiscated.clip);
});

test('all may come out at once, and what belongs to the other one flies back', async () => {
  const level = await openLevel('516_36');
  await level.until('boxrect');
  for (const _ of Object.keys(OWNERS)) await level.tap('boxrect');
  await level.run({ seconds: 1 });
  await level.drag('tail', 'role2');
  await level.run({ seconds: 3 });
  expect(level.sees('tail')).toBe(true);
  await level.drag('bowl', 'role1');
  await level.run({ seconds: 4 });
  // The cloud with the tea is hers as well.
  await level.drag('menu', 'wishes/teaWish');
  await level.run({ seconds: 4 });
  // Only two of the twelve things are given by now, so the level is still undecided.
  expect([level.sees('bowl'), level.sees('menu'), level.result]).toEqual([false, false, null]);
});
