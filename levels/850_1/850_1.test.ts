/*
 * Plays the level by taps and drags and checks what shows, what sounds and whether it ends won or
 * lost. One table drives most of it: the index of an entry is its turn in the order of wishes and
 * the number of its icon in the cloud, so moving an entry changes what the tests expect. Its first
 * half wins the thing, its second half is where the thing is then dragged from. The next icon
 * showing up is the usual sign that a gift was taken.
 */
import { game } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const RESULT = 'hero/result';
type Hands = (level: Level) => Promise<void>;

/** How each thing is won, and where it is then. */
const gifts: readonly (readonly [Hands, string])[] = [
  [(level) => level.tap('hero/up/father/nest'), 'hero/up/father/glasses'],
  [(level) => level.drag('bone', 'family/dog'), 'socks'],
  [(level) => level.tap('bedroom/cat'), 'bedroom/shirt'],
  [(level) => level.drag('feather', 'family/basket'), 'family/inBasket/trousers'],
  [
    async (level) => {
      await level.drag('kitchen/goji', 'kitchen/pot');
      await level.drag('kitchen/teapot', 'kitchen/thermos');
    },
    'kitchen/tea',
  ],
  [(level) => level.drag('family/boy', 'parlour/sofa'), 'parlour/keys'],
  [(level) => level.drag('apple', 'family/pig'), 'family/briefcase'],
  [
    async (level) => {
      await level.drag('kitchen/egg', 'kitchen/pan');
      await level.drag('kitchen/friedEgg', 'kitchen/mother');
    },
    'kitchen/lunch',
  ],
];

const give = async (level: Level, i: number): Promise<void> => {
  // From the second gift on, this icon appears only once gameNext has raised gamestep. A gift put
  // on him before that is out of turn and loses, so the wait comes first.
  await level.until(`dkNode/cloud/icon/${i}`);
  await level.drag(gifts[i]?.[1] ?? '', RESULT);
};

test.each(['quick', 'slow'] as const)('a %s player dresses him in the right order', async (player) => {
  const level = await openLevel('850_1', { player });
  expect(level.records.heard.sounding('music')).toEqual([]);
  for (const [i, [win]] of gifts.entries()) {
    await win(level);
    await give(level, i);
  }
  await level.until(() => level.at('bedroom/calendar/friday').y < -400);
  expect(level.texts).toContain('出发！……今天星期六？');
  // win() runs only after the blackout and the finale, and the limit has to leave room for both.
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});

test('all can be won before the first is given', async () => {
  const level = await openLevel('850_1');
  // reverse() turns an array round in place, so it gets a copy: the other tests share the table.
  // Winning backwards works because play starts gather for all gifts at once.
  for (const [win] of [...gifts].reverse()) await win(level);
  // A thing can't be picked up until the cues that bring it out have ended, as onceShown sees to.
  await level.run({ seconds: 8 });
  for (const i of gifts.keys()) await give(level, i);
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});

test.each([
  ['another thing', 1, 0],
  ['the next thing while he still changes clothes', 0, 1],
])('%s is too much for him', async (_, first, second) => {
  const level = await openLevel('850_1');
  for (const i of [0, 1]) await gifts[i]?.[0](level);
  await level.run({ seconds: 2 });
  await level.drag(gifts[first]?.[1] ?? '', RESULT);
  // In the second row, gift 1 follows while flashGolden still runs and gamestep is still 0, and 1
  // !== 0 loses. In the first row, second is 0, which is falsy and means no further drag, so gift
  // 0 can't be asked for here.
  if (second) await level.drag(gifts[second]?.[1] ?? '', RESULT);
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});

test('the feather gets the cat off the shirt', async () => {
  const level = await openLevel('850_1');
  await level.drag('feather', 'bedroom/cat');
  await level.run({ seconds: 3 });
  // Now he can be given it, before its time.
  await level.drag('bedroom/shirt', RESULT);
  // Losing is the proof that the shirt was won: gather waits for it on him only after its steps
  // are done, and then finds 2 !== 0.
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});

test('his wish takes what it shows, and nothing else', async () => {
  const level = await openLevel('850_1');
  for (const i of [0, 1]) await gifts[i]?.[0](level);
  await level.run({ seconds: 2 });
  await level.drag('socks', 'dkNode/cloud');
  await level.run({ seconds: 1 });
  // Socks are gift 1 while gamestep is 0, so accepts turns them down at the cloud. On him they
  // would have lost.
  expect([level.sees('socks'), level.result]).toEqual([true, null]);
  await level.drag('hero/up/father/glasses', 'dkNode/cloud');
  await level.until('dkNode/cloud/icon/1');
});

test('whoever leads him to bed, where his shirt lies, has not put it on him; what he wants comes to him', async () => {
  const level = await openLevel('850_1');
  for (const i of [2, 0]) await gifts[i]?.[0](level);
  await level.run({ seconds: 3 });
  const chest = level.at('hero').toWorld({ x: 0, y: 120 });
  // The shirt is gift 2 at gamestep 0, so reach leaves comes false and pulling him there gives
  // nothing. For the glasses, gift 0, it is true, and the same pull hands them over.
  await level.drag(chest, 'bedroom/shirt');
  await level.run({ seconds: 4 });
  expect(level.result).toBe(null);
  await level.drag(chest, 'hero/up/father/glasses');
  await level.until('dkNode/cloud/icon/1');
});

test('glasses on the cheek that sways beyond his place are on his nose', async () => {
  const level = await openLevel('850_1');
  await gifts[0]?.[0](level);
  await level.until('hero/up/father/glasses');
  // His head is a place of its own, which accepts a gift only while its index equals gamestep,
  // here 0.
  await level.drag('hero/up/father/glasses', level.at('hero').toWorld({ x: 88, y: 245 }));
  await level.until('dkNode/cloud/icon/1');
});

test.each<[string, Hands]>([
  ['lies on the floor beside him', (level) => level.drag('socks', level.at('hero').toWorld({ x: -115, y: 130 }))],
  ['lies before his feet, where the pig sits,', (level) => level.drag('socks', level.at('hero').toWorld({ x: -60, y: -45 }))],
  ['he is pulled to', (level) => level.drag('hero/up/father', 'socks')],
])('what %s is his only when he wishes for it', async (_, bring) => {
  const level = await openLevel('850_1');
  for (const i of [0, 1]) await gifts[i]?.[0](level);
  await level.run({ seconds: 2 });
  await bring(level);
  await level.run({ seconds: 2 });
  expect([level.sees('socks'), level.sees('dkNode/cloud/icon/0')]).toEqual([true, true]);
  await give(level, 0);
  await level.until('dkNode/cloud/icon/1');
  // The very same move now counts. At gamestep 0, reach asked for a hit on father as well and kept
  // comes false; at 1 the place itself is enough.
  await bring(level);
  await level.until('dkNode/cloud/icon/2');
});

test('socks that are let go on the rug at his feet are on his feet', async () => {
  const level = await openLevel('850_1');
  for (const i of [0, 1]) await gifts[i]?.[0](level);
  await give(level, 0);
  await level.until('dkNode/cloud/icon/1');
  await level.drag('socks', level.at('hero').toWorld({ x: 0, y: -45 }));
  await level.until('dkNode/cloud/icon/2');
});

test.each([
  ['kitchen/pot', 'kitchen/thermos'],
  ['kitchen/thermos', 'kitchen/pot'],
])('tea comes from %s to %s', async (from, to) => {
  const level = await openLevel('850_1');
  await level.drag('kitchen/goji', 'kitchen/pot');
  // Until the teapot is there, pour only asks for tea. After that either direction will do, since
  // pour wants the pot and the thermos to hold one end of the drag each.
  await level.until('kitchen/teapot');
  await level.drag(from, to);
  await level.until('kitchen/tea', { within: 5 });
});

test.each([
  ['kitchen/goji', 'kitchen/thermos', 50, 'kitchen/teapot'],
  // Her face: farther down is the pan.
  ['kitchen/egg', 'kitchen/mother', 240, 'kitchen/friedEgg'],
] as const)('%s for %s is cooked first', async (raw, whose, y, cooked) => {
  const level = await openLevel('850_1');
  // The egg misses at mother, cook finds her in its givenTo and brings it to the pan instead,
  // where friedEgg turns up.
  await level.drag(raw, level.at(whose).toWorld({ x: 0, y }));
  await level.until(cooked, { within: 5 });
});

test('what is not for him goes back, and the bar below gets its colour back', async () => {
  const level = await openLevel('850_1');
  // The bar is the game's and outlives the level, so the same node can be read again after
  // close().
  const bar = game.root.at('Canvas/game/bottom');
  await level.drag('kitchen/egg', RESULT);
  await level.run({ seconds: 1 });
  expect([level.sees('kitchen/egg'), level.result, bar.opacity]).toEqual([true, null, 200]);
  ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
  await level.run({ seconds: 1 });
  // After a restart, play must have the last word over disable: 200 and silence, not 255.
  expect([bar.opacity, level.records.heard.sounding('music')]).toEqual([200, []]);
  await level.close();
  expect([bar.opacity, level.records.heard.sounding('music')]).toEqual([255, ['bg_2']]);
});
