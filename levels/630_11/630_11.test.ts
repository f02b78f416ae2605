/*
 * Plays level 630_11 by dragging and tapping as a player would, then checks what can still be
 * seen. The first test goes through to the win at three paces; the others try unusual orders, near
 * misses and the answers to wrong tries. Each opens a fresh level, and bottles go by their node
 * names under money, from 0 to 9.
 */
import type { Box, Point } from 'engine';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** Others stand before the middle of all that is built in. */
const BUILT_IN = ['floor', 'wall', 'ceiling'];
/**
 * Checks nothing itself, so a test can also use it for a bottle that gets refused.
 */
const warm = async (level: Level, bottle: number, zone: string) => {
  await level.drag(`money/${bottle}`, BUILT_IN.includes(zone) ? `${zone}/rect` : zone);
  await level.run({ seconds: 2 });
};

test.each<Pace>(['usual', 'slow', 'quick'])('a %s player warms the moon palace, and the bill comes', async (player) => {
  const level = await openLevel('630_11', { player });
  await level.run({ seconds: 1 });
  await warm(level, 0, 'bed');
  // The bed refused bottle 0 while he lay in it, so the count starts at 0 again: washing gets 0,
  // the kitchen 7. That leaves 8 for the bed and 9 for her.
  for (const [i, zone] of ['washing', 'kid', 'dog', 'window', 'wall', 'ceiling', 'floor', 'kitchen'].entries()) await warm(level, i, zone);
  await level.drag('man', 'outside/rect');
  await warm(level, 8, 'bed');
  await level.drag('soup', 'pillow');
  await level.run({ seconds: 3 });
  await warm(level, 9, 'wife');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('soup may come before the bed is warm', async () => {
  const level = await openLevel('630_11');
  await warm(level, 0, 'kitchen');
  await level.drag('soup', 'pillow');
  await level.run({ seconds: 4 });
  await warm(level, 1, 'wife');
  // She takes no bottle before the bed is warm, so this one is still there and goes to the bed
  // below.
  expect(level.sees('money/1')).toBe(true);
  await level.drag('man', 'outside/rect');
  await level.run({ seconds: 6 });
  await warm(level, 1, 'bed');
  await warm(level, 2, 'wife');
  // The soup hid the patient while the bed was still cold; warming it must not bring her back.
  expect([level.sees('bed/after/patient'), level.sees('money/2')]).toEqual([false, false]);
});

test('on a warm floor a bottle beside the rabbit is for her, and above the warm dog it is for the cold floor', async () => {
  const beside = async (first: string, second: string, aside: (box: Box) => Point): Promise<boolean> => {
    const level = await openLevel('630_11');
    await warm(level, 0, first);
    // A box of 100 by 100 at 0, 0 gives -20, 50 for left and 20, 55 for corner.
    await level.drag('money/1', aside(level.at(second).seenBox() ?? { x: 0, y: 0, width: 0, height: 0 }));
    await level.run({ seconds: 1 });
    return level.sees('money/1');
  };
  const left = ({ x, y, height }: Box): Point => ({ x: x - 20, y: y + height / 2 });
  const corner = ({ x, y, height }: Box): Point => ({ x: x + 20, y: y + height - 45 });
  expect([await beside('floor', 'kid', left), await beside('dog', 'dog', corner)]).toEqual([false, false]);
});

test('soup over the head of who sleeps on her bed is for her, and he sleeps on', async () => {
  const level = await openLevel('630_11');
  await warm(level, 0, 'kitchen');
  const { x, y, width, height } = level.at('man').seenBox() ?? { x: 0, y: 0, width: 0, height: 0 };
  await level.drag('soup', { x: x + width * 0.35, y: y + height * 0.75 });
  await level.run({ seconds: 2 });
  expect([level.sees('wife'), level.sees('passenger')]).toEqual([true, false]);
});

test('whoever takes the one at the window for her sees a head shaken at the soup', async () => {
  const level = await openLevel('630_11');
  await warm(level, 0, 'kitchen');
  const { x } = level.at('weaver');
  // Not awaited, so that the shake is caught while it runs; x was read before it.
  void level.drag('soup', 'weaver');
  await level.until(() => level.at('weaver').x !== x, { within: 2 });
  expect(level.sees('soup')).toBe(true);
});

test('his snoring stays in the bed until that is warm, and then a bottle for the hero, or a tap on the soup, shows for whom that is', async () => {
  const level = await openLevel('630_11');
  const moves = async (thing: string, act: () => Promise<unknown>): Promise<void> => {
    const { y, scaleX } = level.at(thing);
    void act();
    // The act runs on meanwhile; any change of height or width counts as the clip.
    await level.until(() => level.at(thing).y !== y || level.at(thing).scaleX !== scaleX, { within: 3 });
    await level.run({ seconds: 1 });
  };
  await warm(level, 0, 'kitchen');
  await level.drag('man', 'outside/rect');
  await level.run({ seconds: 1 });
  const snores = [level.sees('snore')];
  await level.run({ seconds: 5 });
  await warm(level, 1, 'bed');
  snores.push(level.sees('snore'));
  expect(snores).toEqual([true, false]);
  // The kitchen is warm, so the soup is next in her cure. Once she has drunk it, the same offer
  // moves her instead.
  await moves('soup', () => level.drag('money/2', 'husband'));
  await moves('bed', () => level.tap('soup'));
  await level.drag('soup', 'pillow');
  await level.run({ seconds: 4 });
  await moves('wife/before', () => level.drag('money/2', 'husband'));
});
