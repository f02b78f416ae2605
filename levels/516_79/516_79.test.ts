/*
 * Plays the barber's level by touch: it taps names, scrolls the list, carries things from the
 * mirror, and then looks at hearts, buttons and the result. The head that is active under icon
 * tells which name is asked, and namelist turns its index into the text to look for. The waits are
 * part of the tests: while a right answer is being performed the controller takes no name, so a
 * tap that comes too early would change nothing.
 */
import { Choice } from 'art/components/ui/Choice';
import { game } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { namelist } from './names';

/** Scrolls until a thumb can reach the name, and taps it. */
const pick = async (level: Level, isRight = true) => {
  // One head is shown at a time, so its place among the children is the index that its entry in
  // namelist carries. It is not the number of the round.
  const asked = level.at('icon').children.findIndex(({ active }) => active);
  const right = namelist.find(({ index }) => index === asked)?.name;
  const buttons = level.at('list/content').children.filter((one) => one.get(Choice));
  // With isRight false the comparison turns round and the first button with another text is taken.
  // Names already given are in state 'right' and are passed over.
  const button = buttons.find((one) => (one.the(Choice).text === right) === isRight && one.the(Choice).state === 'usual');
  if (!button) throw new Error(`${right} is not on the list`);
  // At most three swipes each way. The list is checked before each one, so a name already in reach
  // causes none.
  for (const way of ['up', 'down'] as const)
    for (let i = 0; i < 3 && !level.at('list').holds(button.toWorld()); i += 1) {
      await level.swipe('list', way);
      await level.run({ seconds: 1 });
    }
  await level.tap(`list/content/${button.name}`);
  return button;
};
/**
 * The first child of a heart is the full one. The controller takes hearts from the front, so one
 * mistake reads [false, true, true].
 */
const hearts = (level: Level) => level.at('hps').children.map((heart) => heart.at(0).active);

test('twenty-two heads get their names, and the barber gets a helmet', async () => {
  const level = await openLevel('516_79');
  for (let i = 0; i < namelist.length; i += 1) {
    await level.run({ seconds: 1 });
    await pick(level);
    // The answer must be over before the next name is tapped, or the controller would ignore that
    // tap and the round would be lost.
    await level.run({ seconds: 5.5 });
  }
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('scrolling costs nothing, nor does a touch that stops the list, nor a second tap on the same wrong name; three wrong names cost the shop', async () => {
  const level = await openLevel('516_79');
  await level.run({ seconds: 1 });
  for (const way of ['up', 'down'] as const) {
    await level.swipe('list', way);
    await level.run({ seconds: 1 });
  }
  await level.flick('list', 'up');
  // The list is still gliding from the flick. This touch stops it, and the controller does not
  // count such a touch on a wrong name.
  const finger = await level.touch('list');
  await finger.lift();
  await level.run({ seconds: 1 });
  expect(hearts(level)).toEqual([true, true, true]);
  const wrong = await pick(level, false);
  // By now the button has flashed through its four states of 0.1 seconds, but its cross stays for
  // a second longer. The next tap meets that cross and must not cost a heart.
  await level.run({ seconds: 0.4 });
  await level.tap(wrong);
  expect(hearts(level)).toEqual([false, true, true]);
  await level.run({ seconds: 1 });
  for (let i = 0; i < 2; i += 1) {
    await pick(level, false);
    await level.run({ seconds: 1 });
  }
  // Over the head, not past it.
  expect(level.place('bag').y).toBeGreaterThan(level.place('mirror').y);
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});

test('what is on a head can be carried to its name, and costs nothing on another one', async () => {
  const level = await openLevel('516_79');
  await level.run({ seconds: 1 });
  const asked = level.at('icon').children.findIndex(({ active }) => active);
  const name = namelist.find(({ index }) => index === asked)?.name;
  const button = level.at('list/content').children.find((one) => one.get(Choice)?.text === name);
  if (!button) throw new Error(`${name} is not on the list`);
  // The lower rows are out of sight.
  level.at('list/content').add(button, 0);
  await level.run({ seconds: 0.5 });
  await level.drag('mirror', button);
  expect(button.the(Choice).state).toBe('right');
  await level.run({ seconds: 6 });
  // Another head sits there now, while the button still bears the former name. Carrying to a wrong
  // name only shakes the button.
  await level.drag('mirror', button);
  expect(hearts(level)).toEqual([true, true, true]);
});

test('the list gives a little towards a name that is out of sight', async () => {
  const level = await openLevel('516_79');
  await level.run({ seconds: 1 });
  const asked = level.at('icon').children.findIndex(({ active }) => active);
  const names = level.at('list/content');
  const button = names.children.find((one) => one.get(Choice)?.text === namelist.find(({ index }) => index === asked)?.name);
  const { y } = names;
  await level.run({ seconds: 8 });
  expect(names.y).toBe(y);
  // Moves the asked name to the lowest place in the list, out of sight. Its x and y are set
  // directly, so the list itself has not moved yet and y still holds for the comparison.
  Object.assign(button ?? {}, { x: 0, y: Math.min(...names.children.map((one) => one.y)) });
  await level.until(() => names.y > y + 50, { within: 8 });
});

test('the shop lends the game its clock, and gives the old one back', async () => {
  const level = await openLevel('516_79');
  // Taken while the level is open and kept, so that the same clock can be read after closing.
  // Loading stores its 300 and sets 240; disabling puts the 300 back.
  const clock = game.root.at('Canvas/game').get('Game');
  expect(clock).toMatchObject({ totalTime: 240 });
  await level.close();
  expect(clock).toMatchObject({ totalTime: 300 });
});
