/*
 * Plays the level as a player would, by dragging, tapping and letting time run, and checks how it
 * is won and lost and which hints it gives. Most tests start from `open`, which first lets 4.5
 * seconds pass; the one about the first words opens the level itself, because it needs them still
 * going on.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const open = async (player: Pace = 'quick'): Promise<Level> => {
  const level = await openLevel('327_57', { player });
  await level.run({ seconds: 4.5 });
  return level;
};
const serve = async (level: Level, item: string, plate: number): Promise<void> => {
  await level.drag(item, `table/${plate}`);
  await level.run({ seconds: 2 });
  // The controller moves a dish into the node of its plate, so this path exists once the plate has
  // taken it.
  expect(level.sees(`table/${plate}/${item}`)).toBe(true);
};

test.each<Pace>(['usual', 'quick'])('a %s player seasons eight plates, and a tiger grazes', async (player) => {
  const level = await open(player);
  // All others are free, and a tall thing touches several.
  for (const [i, item] of ['stinkyTofu', 'bitterMelon', 'salt'].entries()) await serve(level, item, 7 - i);
  // The king refuses the chili, and it must still be there to serve afterwards.
  await level.drag('chili', 'luShao');
  await level.run({ seconds: 1 });
  // Plates 7, 6 and 5 are taken by now and these fill 0, 1 and 2, so ice cream and sugar on 3 and
  // 4 make eight.
  for (const [i, item] of ['chili', 'lemon', 'dietPill'].entries()) await serve(level, item, i);
  await level.tap('fridgeDoor');
  await level.run({ seconds: 1 });
  await serve(level, 'iceCream', 3);
  await level.tap('cabinetDoor');
  await level.run({ seconds: 1 });
  await serve(level, 'sugar', 4);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('nobody seasons with shoes', async () => {
  const level = await open();
  await serve(level, 'lemon', 0);
  // Neither of these is a plate, so the level has to stay undecided.
  for (const beside of ['salt', 'nana']) {
    await level.drag('shoes', beside);
    await level.run({ seconds: 2 });
  }
  expect(level.result).toBeNull();
  await level.drag('shoes', 'table/1');
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});

test('the first words do not hide what he chews', async () => {
  const level = await openLevel('327_57', { player: 'quick' });
  await level.run({ seconds: 0.5 });
  await level.drag('shoes', 'table/1');
  await level.run({ seconds: 0.8 });
  expect(level.texts).not.toContain(lines.opening.text);
});

test('a tapped plate asks for what is behind the doors, and never for shoes', async () => {
  const level = await open();
  await level.tap(level.place('table/0'));
  await level.run({ seconds: 0.2 });
  // The lemon glints as an offered item, the doors are flashed by the controller, and the shoes
  // are offered with glints off.
  expect(['lemon', 'fridgeDoor', 'cabinetDoor', 'shoes'].filter((thing) => level.sees(`${thing}/glint`))).toEqual([
    'lemon',
    'fridgeDoor',
    'cabinetDoor',
  ]);
});

test.each([
  ['chili', true],
  ['shoes', false],
])('whoever offers the king %s sees where it goes: %s', async (item, isShown) => {
  const level = await open();
  await level.drag(item, 'luShao');
  // Forty steps of 0.05 sample two seconds. A plate at rest gives a single scale, while the jelly
  // clip on free plates gives several.
  const hops = new Set<number>();
  for (let i = 0; i < 40; i++) {
    await level.run({ seconds: 0.05 });
    hops.add(level.at('table/0').scaleX);
  }
  expect(hops.size > 1).toBe(isShown);
});
