/*
 * Plays the homework level through its real controller, by taps, drags and simulated seconds, and
 * checks what can then be seen or read. Many of the waits are measured against the controller's
 * own timing: two seconds before the light is up, then three until the heaviest piece falls.
 */
import { openLevel, tapAll } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/** Covers come before what they hide. */
const WAY = ['quilt', 'diary_1', 'hatch', 'potato_2', 'steamer', 'buns_3', 'hen', 'nest_4', 'cutting_5'];
/**
 * bale_8 is in neither list: the full sum is reached only if it falls by itself.
 */
const REST = ['photo', 'copybook_6', 'dog', 'words_7', 'frost', 'hat_9', 'calendar', 'plan_10'];

test.each(['quick', 'usual', 'slow'] as const)('a %s player finds all homework, and one piece finds the player', async (player) => {
  const level = await openLevel('306_30', { player });
  await level.run({ seconds: 2.2 });
  await tapAll(level, ...WAY, ...REST);
  await level.until(() => level.result, { within: 30 });
  // 11430 is the sum of all ten worths, 10086 of it from the bale.
  expect([level.result, level.texts.includes('11430/11430')]).toEqual(['won', true]);
});

test('what falls by itself can also be taken before, and counts once', async () => {
  const level = await openLevel('306_30', { player: 'quick' });
  await level.tap('bale_8');
  await level.run({ seconds: 2.2 });
  // The first tap came while the light was still going up, so it must not count.
  expect(level.texts).toContain('0/11430');
  await level.tap('bale_8');
  await level.run({ seconds: 6 });
  // These six seconds run past the moment of the fall by itself; a second count would show 20172.
  expect(level.texts).toContain('10086/11430');
});

test('covers that are pulled at, or tapped, while she still speaks come off afterwards', async () => {
  const level = await openLevel('306_30', { player: 'quick' });
  await level.run({ seconds: 0.3 });
  const covers = ['hatch', 'photo', 'hen'];
  const [hatch, photo, hen] = covers.map((name) => level.place(name));
  if (!hatch || !photo || !hen) throw new Error('no covers');
  await level.drag(hatch, { x: hatch.x, y: hatch.y - 200 });
  await level.tap(photo);
  await level.drag(hen, { x: hen.x + 200, y: hen.y });
  // At 0.3 seconds the light-up is still waiting, so nothing may have moved yet. The pulls and the
  // tap must be remembered, as nobody repeats them below.
  expect(covers.filter((name) => level.sees(name))).toEqual(covers);
  await level.run({ seconds: 4 });
  expect(covers.filter((name) => level.sees(name))).toEqual([]);
});

test('what falls by itself hides no piece that is still shown around', async () => {
  const level = await openLevel('306_30', { player: 'quick' });
  // Just short of the fall, which takes at least 2 + 3 seconds, so the diary is still being shown
  // around when the bale drops.
  await level.run({ seconds: 4.8 });
  await tapAll(level, 'quilt', 'diary_1');
  await level.until(() => level.texts.includes(lines[8].text), { within: 10 });
  expect(level.texts).toContain('1');
});

test('whatever can be lifted shows it', async () => {
  const level = await openLevel('306_30');
  await level.until(() => level.find('hatch')?.scaleX !== 1, { within: 60 });
});

test('the mouse tells whose homework it holds', async () => {
  const level = await openLevel('306_30');
  await level.run({ seconds: 8 });
  await level.tap('mouseHole');
  // Both are checked at the same moment, since the nibbled piece goes away again after the line.
  await level.until(() => level.sees('nibbled') && level.texts.includes(lines.mouse.text), { within: 2 });
});
