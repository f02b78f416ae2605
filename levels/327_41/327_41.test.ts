/*
 * Plays the level by gestures alone, dragging the pump, swiping the picture and tapping covers,
 * and then reads what the player would see. Progress is checked by the label on the pump, which
 * counts down from ten. The waits between the steps let words, tweens and scrolling come to an end
 * before the next gesture.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick'])('a %s boy pumps up ten people, until they fly', async (player) => {
  const level = await openLevel('327_41', { player });
  await level.run({ seconds: 0.5 });
  for (const who of ['female', 'male']) {
    await level.drag('dumbbell', who);
    await level.run({ seconds: 1.5 });
  }
  // He is round already, so the pump doesn't take him again: ten less two stays eight.
  await level.drag('dumbbell', 'male');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('x8');
  // Pulls the picture on until the person is in sight, nine times at most, then lets it come to
  // rest so that the drag hits.
  const show = async (who: string): Promise<void> => {
    for (let pulls = 0; pulls < 9 && !level.sees(who); pulls++) await level.swipe({ x: 800, y: 1400 }, 'left', { distance: 260, seconds: 0.5 });
    await level.run({ seconds: 3 });
  };
  for (const who of ['dog', 'oldwoman', 'emcee', 'god', 'mouse']) {
    await show(who);
    await level.drag('dumbbell', who);
    await level.run({ seconds: 1.5 });
  }
  for (const [cover, who] of [
    ['toilet', 'oldman'],
    ['plat', 'neighbor'],
    ['icoBox', 'beggar'],
  ] as const) {
    await show(cover);
    await level.tap(cover);
    // Whoever is behind a cover can't be pumped up before he appears, and the manhole cover first
    // has to slide away.
    await level.until(() => level.find(who)?.active, { within: 2 });
    await level.run({ seconds: 1 });
    await level.drag('dumbbell', who);
    await level.run({ seconds: 1.5 });
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each([
  ['toilet', 'oldman', 150],
  ['plat', 'neighbor', 0],
  ['plat', 'neighbor', 110],
  ['icoBox', 'beggar', 20],
  // It stands on the lid.
  ['icoBox', 'beggar', 265],
])('a pump on the shut "%s" lets "%s" out, also %i above its foot, and there again blows him up', async (cover, who, above) => {
  const level = await openLevel('327_41');
  for (let pulls = 0; pulls < 12; pulls++) await level.swipe({ x: 800, y: 1400 }, 'left', { distance: 260, seconds: 0.3 });
  // The picture must lie still before the place is taken, because both drags go to this same
  // point: the first opens the cover, the second finds the person.
  await level.run({ seconds: 2 });
  const place = level.at(`view/picture/${cover}`).toWorld({ x: 0, y: above });
  await level.drag('dumbbell', place);
  await level.until(() => level.find(who)?.active, { within: 3 });
  await level.run({ seconds: 1 });
  await level.drag('dumbbell', place);
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('x9');
});

test('whoever has pumped up all in sight sees that the stadium goes on', async () => {
  const level = await openLevel('327_41');
  await level.run({ seconds: 0.5 });
  for (const who of ['female', 'male', 'dog']) {
    await level.drag('dumbbell', who);
    await level.run({ seconds: 1.5 });
  }
  for (let pulls = 0; pulls < 3; pulls++) await level.swipe({ x: 200, y: 1400 }, 'right', { distance: 260, seconds: 0.5 });
  await level.run({ seconds: 3 });
  // Measured only after the pulls have died down, so that a later move of more than 20 to the left
  // must be the picture's own.
  const { x } = level.at('view/picture');
  await level.until(() => level.at('view/picture').x < x - 20, { within: 8 });
});
