/*
 * Plays level 509_11 through the test driver and checks what a player could notice: the result,
 * the ingots left, sounds and positions. Each level test opens a level of its own, so none depends
 * on another. The last one needs no level and calls `rankOf` directly.
 */
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { rankOf } from './LiveUi';

/**
 * Spent ingots stay among the children but are inactive, so a refused drop shows as an unchanged
 * count.
 */
const left = (level: Level): number => level.at('ingots').children.filter(({ active }) => active).length;

test.each<Pace>(['quick', 'slow'])('a %s player makes a star of the earth god', async (player) => {
  const level = await openLevel('509_11', { player });
  // `god` has to come before `light`, which takes nothing until he is dressed. These eight places,
  // the cupboard and the guard use up all ten ingots.
  for (const place of ['god', 'light', 'burner', 'offerings', 'sign', 'wall/rect', 'wife', 'gourd']) await level.drag('ingots', place);
  await level.swipe('wife', 'left', { distance: 560 });
  await level.drag('ingots', 'cupboard');
  await level.tap('cupboard');
  await level.run({ seconds: 1 });
  const guard = level.at('guard').worldBox();
  // Aims at the middle of the guard's width and nine tenths of his height, where the lion's head
  // belongs.
  await level.drag('lionHead', { x: guard.x + guard.width / 2, y: guard.y + 0.9 * guard.height });
  await level.run({ seconds: 1 });
  await level.drag('ingots', 'guard');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('no halo over a vest, and nobody wakes the guardian with gold; only the clock can lose', async () => {
  const level = await openLevel('509_11');
  await level.drag('ingots', 'light');
  await level.run({ seconds: 0.6 });
  // The god is still in his vest, so the light refuses and all ten ingots remain.
  expect([left(level), level.sounds.includes('lv509_11_11')]).toEqual([10, true]);
  await level.drag('ingots', 'god');
  await level.drag('ingots', 'light');
  await level.swipe('wife', 'left', { distance: 560 });
  await level.drag('ingots', 'guard');
  // Ten less those for the god and the light; the sleeping guard has taken none.
  expect(left(level)).toBe(8);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('gold for the lion on its hook shows who is to wear it', async () => {
  const level = await openLevel('509_11');
  await level.swipe('wife', 'left', { distance: 560 });
  await level.drag('ingots', 'cupboard');
  await level.tap('cupboard');
  await level.run({ seconds: 1 });
  await level.drag('ingots', 'lionHead');
  await level.run({ seconds: 1 });
  // Nine, because only the cupboard has been paid.
  expect([left(level), level.sounds.includes('lv509_11_snore')]).toEqual([9, true]);
});

test('his words keep their place while the picture only shows that it goes on', async () => {
  const level = await openLevel('509_11');
  for (const place of ['god', 'light', 'burner', 'offerings', 'sign', 'wall/rect', 'wife', 'gourd']) await level.drag('ingots', place);
  await level.run({ seconds: 0.6 });
  const [words] = level.root.all(SpeechBubble).filter(({ node }) => node.isActiveInTree);
  const picture = level.at('picture');
  const [from, before] = [picture.x, words?.node.at('text').toWorld().x];
  await level.tap('ingots');
  await level.run({ seconds: 0.6 });
  expect(picture.x).toBeLessThan(from);
  // Precision 0 lets the words drift by less than half a unit while the picture moves left.
  expect(words?.node.at('text').toWorld().x).toBeCloseTo(before ?? 0, 0);
});

test.each([
  ['left', { x: 216, y: 960 }],
  ['right', { x: 864, y: 1152 }],
])('gold for the %s pillar is for the wall', async (_, pillar) => {
  const level = await openLevel('509_11');
  await level.drag('ingots', pillar);
  await level.until(() => level.sees('wall/after'));
  expect(left(level)).toBe(9);
});

test('a thousand fans bring the first place nearer, six thousand bring it', () => {
  // Below 1000 the old rank stands. Then 1950 gives 43 - 9 = 34, 2100 gives 30 - 1 = 29 and 3900
  // gives 20 - 9 = 11; 4000 and 5000 have fixed places, and from 6000 on it is 1.
  const ranks = [10, 999, 1000, 1950, 2100, 3900, 4000, 5999, 6000, 12000].map((fans) => rankOf(fans, 43));
  expect(ranks).toEqual([43, 43, 43, 34, 29, 11, 10, 5, 1, 1]);
});
