/*
 * Plays level 77_45 with simulated taps, drags and swipes. The first test goes through the whole
 * picture at three paces and mixes the finds with things that merely answer. The second checks
 * where a dragged visitor has to end up to count.
 */
import { SpotCom } from 'kits/find/entities';
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player looks for yellow caps, and gets more of them than she has lost', async (player) => {
  const level = await openLevel('77_45', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'sleeper_1', 'chick', 'typo_9', 'ticket_8', 'office_6');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'potato_3', 'balloon', 'builder', 'snack_10');
  // The guide stands before the last one there, and a tap on her finds nobody.
  await level.tap({ x: 190, y: 560 });
  // The guide took the tap, so the picture has to be moved before he can be reached.
  expect(level.at('emperor_7').the(SpotCom).isFind).toBe(false);
  await level.swipe({ x: 500, y: 1500 }, 'right', { distance: 300 });
  await level.run({ seconds: 0.5 });
  await tapAll(level, 'emperor_7');
  await lookAtEnd(level, 'left');
  await tapAll(level, 'picnic_2', 'sign', 'queue_4');
  // Nine of the ten are found by now; ear_5 is missing, so nothing may be decided.
  expect(level.result).toBeNull();
  await level.swipe({ x: 700, y: 1500 }, 'left', { distance: 400 });
  await level.run({ seconds: 0.5 });
  await tapAll(level, 'ear_5');
  // The cheering, a spoken line and the poster come before the win.
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever is brought to the guide is found; who only moves along with the picture is not', async () => {
  const level = await openLevel('77_45');
  await level.run({ seconds: 1 });
  await level.drag('ticket_8', { x: 600, y: 700 });
  expect(level.at('ticket_8').the(SpotCom).isFind).toBe(false);
  await level.drag('ticket_8', 'girl');
  expect(level.at('ticket_8').the(SpotCom).isFind).toBe(true);
});
