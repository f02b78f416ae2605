/*
 * Plays the level through once at three paces, from the first tap to the win. Pieces behind a
 * cover or an animal are tapped after the step that brings them out.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player gets all the washing back, and loses granny', async (player) => {
  const level = await openLevel('77_29', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'johns_1', 'sheet_2');
  // The town goes sideways with the finger.
  await level.drag('cape_3', 'icon_5', { via: [{ x: 300, y: 1100 }] });
  // The cape's answer begins by hiding its trace, so this shows that the drag counted as a find.
  await level.until(() => !level.find('cape_3/trace')?.active);
  await lookAtEnd(level, 'left');
  await level.drag('broom', 'cat');
  await level.drag('broom', 'flue');
  await tapAll(level, 'skylight', 'curtain_5', 'gloves_4', 'sock_8');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'barrel', 'towel_6');
  await level.swipe({ x: 300, y: 1500 }, 'right', { distance: 300 });
  await level.drag('corn', 'pigeon');
  await level.until('hat_7');
  // Seven pieces are home by now; the hat is the eighth.
  expect(level.result).toBeNull();
  await level.tap('hat_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
