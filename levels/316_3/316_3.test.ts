/*
 * Plays the level from outside, by dragging, tapping and swiping, and checks what is seen and
 * said. A film has one target, `role_1` to `role_5`; its `actor_` stands for the time before the
 * first prop and its `hero_` for the time after it. Greetings keep the input closed, so several
 * tests first wait until the opening one is gone.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { greetings, lacks } from './lines';

/**
 * Film by film, the first prop before the second; the entry at 0 belongs to `role_1`.
 */
const ORDER = [
  ['pole', 'wok'],
  ['melon', 'spoon'],
  ['mop', 'flour'],
  ['paint', 'carton'],
  ['gnat', 'rouge'],
] as const;

// The wait of up to 20 s leaves room for the poster and the turning of the page between two films.
test.each<Pace>(['slow', 'quick'])('a %s player dresses five actors out of the kitchen, film by film', async (player) => {
  const level = await openLevel('316_3', { player });
  for (const [i, props] of ORDER.entries()) {
    await level.until(`role_${i + 1}`, { within: 20 });
    for (const prop of props) await level.drag(prop, `role_${i + 1}`);
  }
  await level.until(() => level.result, { within: 60 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// A panel lies over the second props until something has been dropped, so the spoon is refused at
// first. Later spoon and wok are turned down by `role_2`, then melon and spoon are accepted: the
// melon is used up, and the wok is still there.
test('whoever is still without the first prop takes no second one, and nobody asks twice', async () => {
  const wish = greetings[1]?.text ?? '';
  const level = await openLevel('316_3');
  await level.until(() => !level.texts.includes(greetings[0]?.text ?? ''));
  await expect(level.drag('spoon', 'role_1')).rejects.toThrow('block_input');
  // On her bun is on her, too.
  await level.drag('pole', level.at('role_1').toWorld({ x: 0, y: 640 }));
  await level.until(() => !level.sees('block_input'));
  await level.swipe('map', 'left');
  await level.until(() => level.texts.includes(wish));
  // The greeting must be gone first, or the check after the tap would be met by the old words.
  await level.until(() => !level.texts.includes(wish));
  // Unless the player asks him.
  await level.tap('actor_2');
  await level.until(() => level.texts.includes(wish));
  for (const prop of ['spoon', 'wok', 'melon', 'spoon']) await level.drag(prop, 'role_2');
  expect([level.sees('melon'), level.sees('wok')]).toEqual([false, true]);
  await level.until('role_3', { within: 30 });
  await level.run({ seconds: 4 });
  // Back on a page already greeted, where the wish must not be heard again.
  await level.swipe('map', 'right');
  await level.run({ seconds: 1 });
  expect([level.sees('last_2'), level.texts.includes(wish)]).toEqual([true, false]);
});

// With one prop still to come, a tap has to bring the words from `lacks` and not the greeting.
test('whoever taps one of them after his first prop hears what he lacks', async () => {
  const level = await openLevel('316_3');
  for (const [i, [first, second]] of ORDER.entries()) {
    await level.until(`role_${i + 1}`, { within: 20 });
    await level.drag(first, `role_${i + 1}`);
    await level.run({ seconds: 3 });
    await level.tap(level.at(`hero_${i + 1}`).toWorld({ x: 0, y: 100 }));
    await level.until(() => level.texts.includes(lacks[i]?.text ?? ''), { within: 2 });
    await level.drag(second, `role_${i + 1}`);
  }
});

// Film 1 is left out on purpose. After the fifth no page turns by itself, and the pole given to
// the finished `role_5` is what leads back to `role_1`.
test('who is ready and gets one thing more leads on to the film that was left behind', async () => {
  const level = await openLevel('316_3');
  await level.until(() => !level.texts.includes(greetings[0]?.text ?? ''));
  await level.swipe('map', 'left');
  for (const [i, props] of ORDER.entries()) {
    if (!i) continue;
    await level.until(`role_${i + 1}`, { within: 20 });
    for (const prop of props) await level.drag(prop, `role_${i + 1}`);
  }
  await level.run({ seconds: 8 });
  await level.drag('pole', 'role_5');
  await level.until('role_1', { within: 3 });
  for (const prop of ['pole', 'wok']) await level.drag(prop, 'role_1');
  await level.until(() => level.result, { within: 60 });
  expect(level.result).toBe('won');
});

// The guide appears only if the first page is still open after the greeting, so here the wait for
// it has to fail.
test('no hand pulls the pole out of the picture for whoever turns the page before it has come', async () => {
  const level = await openLevel('316_3');
  await level.swipe(level.at('map').toWorld({ x: 0, y: 300 }), 'left');
  await level.until('role_2');
  await expect(level.until('guidehand', { within: 3.2 })).rejects.toThrow('in vain');
});

// Two moments, to meet the sequence after a film at different stages. The last drags show that
// film 2 is still there to be played.
test.each([1.2, 4])('whoever turns the page %f s after the last prop skips no film', async (seconds) => {
  const level = await openLevel('316_3');
  await level.until(() => !level.texts.includes(greetings[0]?.text ?? ''));
  for (const prop of ['pole', 'wok']) await level.drag(prop, 'role_1');
  await level.run({ seconds });
  await level.swipe(level.at('map').toWorld({ x: 0, y: 300 }), 'left');
  await level.run({ seconds: 1 });
  expect([level.sees('actor_2'), level.sees('premiere')]).toEqual([true, false]);
  for (const prop of ['melon', 'spoon']) await level.drag(prop, 'role_2');
});
