/*
 * Plays level 511_8 by taps, drags and swipes: once through to the win at three paces, then in
 * short runs that each check one detail of the hall or the note. The calls to run let the level's
 * time pass, so that the next gesture meets what the last one has brought out.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player mends a mirror, lifts a board, lights a candle and finds ten guests', async (player) => {
  const level = await openLevel('511_8', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'tureen_1', 'hermit', 'teapot_2');
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 700 });
  await level.run({ seconds: 1 });
  await tapAll(level, 'mirror_3');
  await level.run({ seconds: 0.8 });
  await tapAll(level, 'charm');
  await level.run({ seconds: 1.2 });
  // Not that one.
  await level.drag('debris1', 'gap1');
  await level.run({ seconds: 1.5 });
  // Shards count from 1 and gaps from 0, so debris1 belongs to gap0.
  await level.drag('debris1', 'gap0');
  await level.drag('debris2', 'gap1');
  await level.run({ seconds: 1.8 });
  await tapAll(level, 'glass');
  await level.run({ seconds: 1 });
  // The tap on diban has to come first, because only then does box_4 become active.
  await tapAll(level, 'diban');
  await level.run({ seconds: 0.8 });
  await tapAll(level, 'box_4', 'steamer_5');
  await lookAtEnd(level, 'right');
  // ghost_9 fades in only after the match has been dropped on the candle.
  await level.drag('match', 'candle');
  await level.run({ seconds: 0.8 });
  await tapAll(level, 'ghost_9', 'bin_10', 'tub_8');
  await level.swipe({ x: 60, y: 1500 }, 'right', { distance: 800 });
  await level.run({ seconds: 1 });
  // Eight are found by now, 1 to 5 and 8 to 10, so the level must still be open.
  expect(level.result).toBeNull();
  await tapAll(level, 'camera_7', 'shell_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever takes the match before the candle is in sight sees that the hall goes on', async () => {
  const level = await openLevel('511_8');
  await level.run({ seconds: 1 });
  for (const x of [200, 200, 550]) await level.drag({ x: 900, y: 1500 }, { x, y: 1500 });
  await level.run({ seconds: 1 });
  const hall = level.at('contents/picture');
  const { x } = hall;
  // Dropped on nothing, the match makes the level show the candle, so the hall must move left by
  // more than 50.
  await level.drag('match', { x: 540, y: 1300 });
  await level.until(() => hall.x < x - 50, { within: 1 });
});

test('the note comes off by its tape, too', async () => {
  const level = await openLevel('511_8');
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 700 });
  await level.run({ seconds: 1 });
  await tapAll(level, 'mirror_3');
  await level.run({ seconds: 0.8 });
  const { x, y } = level.place('charm1');
  // Its upper half sticks to the glass.
  await level.tap({ x, y: y + 20 });
  await level.run({ seconds: 1.2 });
  expect(level.sees('debris1')).toBe(true);
});

test.each(['sign', 'icons_bar/icon_5'])('a swipe that begins on %s pulls the hall', async (from) => {
  const level = await openLevel('511_8');
  await level.run({ seconds: 1 });
  const hall = level.at('contents/picture');
  const { x } = hall;
  // Only x changes, so the pull is level and goes to the left.
  await level.drag(from, { ...level.place(from), x: 60 }, { seconds: 0.4 });
  expect(hall.x).toBeLessThan(x - 100);
});
