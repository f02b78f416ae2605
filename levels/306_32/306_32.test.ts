/*
 * Plays the level through as a player would, by taps and drags on named nodes. One test goes all
 * the way to the win for three kinds of player and both first wishes; the other checks what
 * happens on slipping off the carp. The helpers wait for a node before touching it, since scenes
 * take time to change.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Strokes there and back, as one pass may not be enough. The drag starts on the belly unless
 * another node is named.
 */
const tickle = async (level: Level, from = 'belly'): Promise<void> => {
  await level.until('belly', { within: 40 });
  await level.drag(from, 'there', { via: ['belly', 'there', 'belly'] });
};
/**
 * Waits for the first name only, so all the others must be within reach as soon as that one is.
 */
const findAll = async (level: Level, ...names: readonly string[]): Promise<void> => {
  await level.until(names[0] ?? '', { within: 40 });
  for (const name of names) await level.tap(name);
};

const findLeaks = async (level: Level): Promise<void> => {
  await findAll(level, 'potato_1', 'patch_4', 'patchbox', 'toe_2', 'teapot_3');
  await level.until(() => level.texts.includes('谁在敲船底？先登记！'));
};

// The wish is the index of the button, and 1 - wish is the other one for the second round. It also
// decides how the cork goes: tapped for 1, by dragging the guard to it for 0. The middle column
// serves the title alone.
test.each([
  ['usual', 'money', 0],
  ['quick', 'a house', 1],
  ['slow', 'a house', 1],
] as const)('a %s player who wants %s gives all of it back, but for four things', async (player, _, wish) => {
  const level = await openLevel('306_32', { player });
  await findLeaks(level);
  await (wish ? level.tap('cork') : level.drag('leaks/guard', 'cork'));
  await tickle(level);
  await level.tap(`wishes/${wish}`);
  await level.until('shell', { within: 20 });
  await level.until('belly', { within: 40 });
  await level.tap('tickler');
  await level.tap(`wishes/${1 - wish}`);
  await findAll(level, 'puddle_8', 'briefcase_7', 'umbrella_6', 'moustache_5');
  // He holds the duster.
  await tickle(level, 'tickler');
  await level.tap('last/0');
  await findAll(
    level,
    ...(wish ? ['pillar_15', 'crown_13', 'secretary_14', 'carp_16'] : ['coin_11', 'crown_9', 'secretary_10', 'carp_12']),
    'pricesbox',
  );
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// The drop point is a bare position away from the belly, which is what makes it a slip. Tickling
// afterwards must still lead to the wishes.
test('the carp opens one eye at whoever slips off it, and lies there for more', async () => {
  const level = await openLevel('306_32');
  await findLeaks(level);
  await level.tap('cork');
  await level.until('belly', { within: 40 });
  await level.drag('belly', { x: 540, y: 1500 });
  await level.until('carp/waits');
  await level.until('carp/lies', { within: 3 });
  await tickle(level);
  await level.until('wishes/0');
});
