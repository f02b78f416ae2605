/*
 * Plays the level with simulated drags and taps, along the right way and along several wrong ones.
 * Each test opens it through begin and then works through the doors in order. After each tool that
 * fits, opened waits until the door is gone, because the controller accepts no tool while one is
 * still opening.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const begin = async (player: Pace = 'usual'): Promise<Level> => {
  const level = await openLevel('516_37', { player });
  await level.run({ seconds: 5 });
  return level;
};
/** It is open when the next one is in front. */
const opened = (level: Level, step: number): Promise<void> => level.until(() => !level.at(`door${step}`).active);

test.each<Pace>(['quick', 'slow'])('a %s player opens ten doors, and the customer comes round the gate', async (player) => {
  const level = await begin(player);
  // The steps count from 0 and the tools from 1, so tool 1 goes to door0 and tool 8 to door7.
  for (const [step, tool] of ['1', '2', '3', '4', '5', '6', '7', '8'].entries()) {
    await level.drag(tool, `door${step}`);
    await opened(level, step);
  }
  // Not only on the prints: anywhere on the door.
  await level.drag('legrect', 'door8');
  await opened(level, 8);
  await level.tap('curtain');
  // The controller listens for the lamp only after the blind has gone up, so a tap without this
  // pause could come too early.
  await level.run({ seconds: 0.6 });
  await level.tap('lamp');
  await level.until('10');
  await level.drag('10', 'door9');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('scissors and soap open either soft door; a wrong tool and an early kick open nothing, and come back', async () => {
  const level = await begin('quick');
  // Her foot is only ticklish.
  const { scaleX } = level.at('legrect');
  // Not awaited, so that the next line can catch the foot while it is still wobbling.
  void level.tap('leg');
  await level.until(() => level.at('legrect').scaleX !== scaleX, { within: 1 });
  await level.run({ seconds: 1 });
  await level.drag('legrect', 'door0');
  await level.drag('2', 'door0');
  await level.run({ seconds: 1 });
  // Nothing has changed: the door is shut, the tool is back in sight and the leg has its resting
  // length again.
  expect([level.at('door0').active, level.sees('2'), level.at('leg').scaleY]).toEqual([true, true, 2.2]);
  // The door that one sees says no, not the one behind it.
  const { angle } = level.at('lock');
  // Again not awaited: the lock's refusal is a short movement. A turn or a shift counts, whichever
  // comes first.
  void level.drag('2', 'door0');
  await level.until(() => level.at('lock').angle !== angle || level.at('lock').x !== 0, { within: 3 });
  // Tools 4 and 8 have changed places: 8 opens the silk at door3, and 4 the tape at door7.
  for (const [step, tool] of ['1', '2', '3', '8', '5', '6', '7', '4'].entries()) {
    await level.drag(tool, `door${step}`);
    await opened(level, step);
  }
  expect(level.sees('door8')).toBe(true);
  // By the trousers, too.
  await level.drag('leg', 'door8');
  await opened(level, 8);
});

// The two grips take different ways: bent lifts the foot and drops it on the door, while player is
// judged by where the finger lets go.
test.each(['player', 'bent'])('whoever leads her to the automatic door by her %s has her kick it', async (grip) => {
  const level = await begin('quick');
  for (const [step, tool] of ['1', '2', '3', '4', '5', '6', '7', '8'].entries()) {
    await level.drag(tool, `door${step}`);
    await opened(level, step);
  }
  await level.drag(grip, 'door8');
  await opened(level, 8);
});

// The pull is aimed at door7, half a second after the tape was hit, yet door8 has to open.
test.each(['legrect', 'leg'])('whoever pulls %s there while the tape still floats off has the next door kicked', async (grip) => {
  const level = await begin('quick');
  for (const [step, tool] of ['1', '2', '3', '4', '5', '6', '7'].entries()) {
    await level.drag(tool, `door${step}`);
    await opened(level, step);
  }
  await level.drag('8', 'door7');
  await level.run({ seconds: 0.5 });
  await level.drag(grip, 'door7');
  await opened(level, 8);
});

test.each([
  ['boxes', 'role2'],
  ['boxes', 'door0'],
  ['player', 'role2'],
  ['player', 'door0'],
])('whoever brings %s to %s hears from the guard why not, and no noodles are left there', async (what, to) => {
  const level = await begin('quick');
  // Waits until the guard's own opening words are gone; otherwise the check after the drag could
  // be met by the old text.
  await level.until(() => !level.texts.some((text) => text.includes('自己开')), { within: 5 });
  await level.drag(what, to);
  await level.until(() => level.texts.some((text) => text.includes('自己开')), { within: 2 });
  await level.run({ seconds: 1 });
  expect([level.sees('boxes'), level.sees('noodles')]).toEqual([true, false]);
});
