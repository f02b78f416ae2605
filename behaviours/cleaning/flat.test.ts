/*
 * Plays the level from the first call to the win with taps, strokes and drags, one step after
 * another. Each pause outlasts the work just started, since a tool takes no new target before the
 * last one is done.
 */
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene, sounds } from './flat.scene';

const handle = (step: string): string => `${step}/tool/core/touchNode`;

test('a player cleans the whole flat', async () => {
  const level = await openScene(scene, { sounds });
  await level.until('curtain');
  await level.tap('blind');
  const pane = level.at('window/mask');
  // Wipes in rows 60 apart, from near the lower edge of the pane upwards, until the window step is
  // gone.
  for (let y = -170; level.sees('window'); y += 60) {
    const finger = await level.touch(handle('window'));
    for (const x of [-150, 150]) await finger.moveTo(pane.toWorld({ x, y }), { seconds: 0.15 });
    await finger.lift();
    await level.run({ seconds: 1.1 });
  }
  for (const one of ['papa', 'mama', 'baby']) {
    await level.drag(handle('spiders'), `spiders/${one}`);
    // The climb reports its end at 1.7 seconds, the vacuum below at 0.85.
    await level.run({ seconds: 2.8 });
  }
  for (const one of ['big', 'middle', 'small']) {
    await level.drag(handle('dust'), `dust/${one}`);
    await level.run({ seconds: 1 });
  }
  for (const one of ['crack1', 'crack2']) {
    await level.drag(handle('cracks'), `${one}/other`);
    await level.run({ seconds: 2.6 });
  }
  await level.drag(handle('hole'), 'gap');
  await level.until(() => level.texts.includes('大勇，咱家在对门。'), { within: 20 });
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});
