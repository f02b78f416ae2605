/*
 * Plays the level through the testing driver, with drags, taps and waits, and checks what is seen,
 * said and won. `patch` and `fetchMatch` are the two halves of a winning run, and the tests call
 * them in either order to try the match before, after and during the repairs. The other tests
 * cover the ladder, an early drop and the tickling.
 */
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Closes the hole with its six patches: lid, pancake, quilt, hair, gold, needle. Hair and gold
 * have to be won with a tool first, so each is awaited and given a moment before it is dragged.
 * The ladder stays out, because it loses the level.
 */
const patch = async (level: Level): Promise<void> => {
  for (const thing of ['lid', 'pancake', 'quilt']) await level.drag(thing, 'wall_node');
  await level.drag('scissors', 'sheep');
  await level.until(() => level.sees('hair'));
  await level.run({ seconds: 0.6 });
  await level.drag('hair', 'wall_node');
  await level.drag('hammer', 'floor');
  await level.until(() => level.sees('gold'));
  await level.run({ seconds: 0.8 });
  await level.drag('gold', 'wall_node');
  await level.drag('needle', 'wall_node');
};
const fetchMatch = async (level: Level): Promise<void> => {
  await level.tap('cabinet');
  await level.until(() => !level.sees('cabinet'));
};

// The match goes to the sheep first, to show that after six patches a wrong place no longer brings
// the line about the rain.
test.each<Pace>(['slow', 'quick'])('a %s player mends the sky and makes a fire, and the smoke finds the tenant upstairs', async (player) => {
  const level = await openLevel('516_42', { player });
  await patch(level);
  await fetchMatch(level);
  await level.run({ seconds: 6 });
  await level.drag('match', 'sheep');
  expect(level.texts).not.toContain('还下着雨呢，\n点不着！');
  await level.drag('match', 'granny');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('upstairs')]).toEqual(['won', true]);
});

test('whoever brings the match right after the last patch sees the rain end first', async () => {
  const level = await openLevel('516_42', { player: 'quick' });
  await fetchMatch(level);
  await patch(level);
  await level.drag('match', 'granny');
  await level.until(() => level.texts.includes('不漏了！生火，\n下羊……\n下白菜！'), { within: 10 });
  expect(level.at('rain').active).toBe(false);
});

// The two ways take different paths in the controller: a drop is answered from `wrongTries`, a tap
// by `light`. Neither may use up the match or end the level.
test.each(['brings', 'only taps'])('in the rain no match burns, and whoever %s it hears so', async (way) => {
  const level = await openLevel('516_42', { player: 'quick' });
  await fetchMatch(level);
  await (way === 'brings' ? level.drag('match', 'granny') : level.tap('match'));
  await level.until(() => level.texts.includes('还下着雨呢，\n点不着！'));
  await level.run({ seconds: 1 });
  expect([level.sees('match'), level.result]).toEqual([true, null]);
});

test('whoever taps the basket while she still scolds finds the match, and a tap on that shows who makes the fire', async () => {
  const level = await openLevel('516_42', { player: 'quick' });
  await level.run({ seconds: 1 });
  await level.tap('cabinet');
  await level.until(() => !level.sees('cabinet'), { within: 5 });
  await patch(level);
  await level.run({ seconds: 6 });
  await level.tap('match');
  await level.until(() => level.root.the(Guide).hand.node.active, { within: 1 });
});

test('a ladder works in both directions', async () => {
  const level = await openLevel('516_42', { player: 'quick' });
  await level.drag('lid', 'wall_node');
  // Held out to her head it touches the hole as well.
  const { x, y } = level.place('wall_node');
  // This is 330 less in x and 277 less in y than the hole's place, and a drop here must not put up
  // patch3.
  await level.drag('ladder', { x: x - 330, y: y - 277 });
  expect(level.sees('patch3')).toBe(false);
  await level.drag('ladder', 'wall_node');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

// The early drop is kept, not refused: patch0 is missing right after the drag and appears later
// without another one.
test('what is brought while she still scolds gets there when she is done', async () => {
  const level = await openLevel('516_42', { player: 'quick' });
  await level.run({ seconds: 1 });
  await level.drag(level.place('lid'), 'wall_node');
  expect(level.sees('patch0')).toBe(false);
  await level.until('patch0');
});

// The four seconds let her first line end, since the controller sets these tap handlers only after
// it.
test.each(['leg', 'broom'])('a touch on the %s tickles him upstairs, and fills no kettle', async (touched) => {
  const level = await openLevel('516_42', { player: 'quick' });
  await level.run({ seconds: 4 });
  const { x, y } = level.place('foot');
  await level.tap(touched === 'leg' ? { x, y } : touched);
  await level.until('duck', { within: 1 });
});
