/*
 * Plays level 306_8 through simulated taps and drags and checks what can then be seen. The first
 * test goes the whole way to the win; the others try single slips a player may make. Each opens a
 * level of its own, so nothing carries over between them. Things are addressed by node name, and
 * the runs in between give a reaction time to play before the next move.
 */
import { lookAtEnd, openLevel } from 'testing';
import { expect, test } from 'vitest';

test('seven ways do not wake her, and eggs at half the price do', async () => {
  const level = await openLevel('306_8');
  await level.run({ seconds: 1 });
  await level.drag('pistol', 'role/rect');
  await level.run({ seconds: 5 });
  // The second call repeats her answer but earns nothing: the controller keeps the numbers in a
  // set and returns early for one it has.
  for (const what of ['phone', 'phone', 'lamp']) {
    await level.tap(what);
    await level.run({ seconds: 5.5 });
  }
  await level.drag('socks', 'tofu');
  await level.run({ seconds: 1 });
  await level.drag('stinky', 'role/rect');
  await level.run({ seconds: 4.5 });
  await level.drag('remote', 'aircon');
  await level.run({ seconds: 10 });
  await lookAtEnd(level, 'right');
  // Five of the seven ways are done by now, so two padlocks still hang and a tap brings the note.
  await level.tap('dome');
  expect(level.sees('note')).toBe(true);
  await level.run({ seconds: 3 });
  await level.drag('mallet', 'gong');
  await level.run({ seconds: 7 });
  await lookAtEnd(level, 'left');
  await level.drag('hammer', 'cock');
  await level.until('feather');
  // The hen isn't hidden by it.
  expect(level.at('hen').x).toBeLessThan(level.at('feather').x - 60);
  await level.run({ seconds: 2 });
  await level.drag('feather', 'role/rect');
  await level.run({ seconds: 8 });
  // Though the last of them was on the left, what they were for is in sight.
  expect(level.sees('flyer')).toBe(true);
  await level.drag('flyer', 'painting');
  // Her waking is played between the drop and win(), hence the long limit.
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('a tool lies where it was put down, but not on her, nor outside the room', async () => {
  const level = await openLevel('306_8');
  await level.run({ seconds: 1 });
  const places = [];
  for (const to of ['role/rect', 'iconNode', { x: 760, y: 400 }]) {
    await level.drag('remote', to);
    await level.run({ seconds: 2 });
    places.push(Math.round(level.at('remote').x));
  }
  // Dropped on her or on the icons, the remote returns to 80; the third place is free floor, where
  // it stays.
  expect(places.slice(0, 2)).toEqual([80, 80]);
  expect(places[2]).not.toBe(80);
  await level.drag('remote', 'aircon');
  await level.until(() => level.sees('chill'));
});

test('the telephone may be dragged over to her like the water pistol: it rings, and the room stays', async () => {
  const level = await openLevel('306_8');
  const { x } = level.place('phone');
  await level.drag('phone', 'role');
  await level.until(() => level.texts.includes('电话'));
  // A precision of -1 allows a difference of less than 5, so a small wobble passes and a scrolled
  // room doesn't.
  expect(level.place('phone').x).toBeCloseTo(x, -1);
});

test('whoever pulls at the flyer below the glass is told that it is shut', async () => {
  const level = await openLevel('306_8');
  await level.run({ seconds: 1 });
  await lookAtEnd(level, 'right');
  await level.drag('dome', 'role');
  await level.until(() => level.sees('note'), { within: 2 });
});

test('whoever only taps the small hammer, or strikes her with it, sees on which side the gong stands', async () => {
  const level = await openLevel('306_8');
  expect(level.sees('gong')).toBe(false);
  await level.tap('mallet');
  await level.until(() => level.sees('gong'), { within: 1 });
  await level.until(() => !level.sees('gong'), { within: 1 });
  // This hint comes later than the one for a tap, because the controller waits until her answer is
  // over.
  await level.drag('mallet', 'role/rect');
  await level.until(() => level.sees('gong'), { within: 2 });
});

test('whoever carries the small hammer to the stone cock sees the large one hop', async () => {
  const level = await openLevel('306_8');
  await level.drag('mallet', 'guard');
  await level.run({ seconds: 3 });
  await lookAtEnd(level, 'left');
  await level.drag('mallet', 'cock');
  const { y } = level.place('hammer');
  await level.until(() => level.place('hammer').y > y + 5, { within: 2.5 });
});

test('what is carried while the air conditioner starts gets where it was meant to go', async () => {
  const level = await openLevel('306_8');
  await level.drag('remote', 'aircon');
  // The drag lasts two seconds so that it overlaps the start of the cooling. A close-up is held
  // back while anything is lifted, so the socks must still reach the tofu.
  await level.drag('socks', 'tofu', { seconds: 2 });
  await level.until('stinky', { within: 1 });
  await level.until(() => level.texts.includes('空调'), { within: 15 });
});
