import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const pass = async (level: Level): Promise<void> => {
  await level.run({ seconds: 6 });
};
const give = async (level: Level, thing: string, to: string): Promise<void> => {
  await level.drag(thing, to);
  await pass(level);
};

test('ten doors get what they want, and the bride has been behind him all the time', async () => {
  const level = await openLevel('327_10');
  await pass(level);
  await level.drag('keyNode', 'lock');
  await level.run({ seconds: 0.4 });
  // He still tries it on when the next door wants it.
  await give(level, 'photoNode', 'boyNode');
  await give(level, 'photoNode', 'lock');
  await give(level, 'catNode', 'lock');
  await level.tap('pocketPhotoNode');
  await pass(level);
  await give(level, 'phoneNode', 'lock');
  await level.tap('bowNode');
  await pass(level);
  await level.tap('puzzleLockNode');
  await level.run({ seconds: 1 });
  // A finger that trembles at the end doesn't take the tile back.
  const finger = await level.touch('puzzleNode/panel/tileds/1_1');
  const { x, y } = finger.point;
  await finger.moveTo({ x: x - 60, y }, { seconds: 0.4 });
  await level.run({ seconds: 0.5 });
  await finger.moveTo({ x: x - 57, y }, { seconds: 0.05 });
  await finger.lift();
  await level.run({ seconds: 0.5 });
  // Put away and taken up again, it is as it was left.
  await level.tap('puzzleNode/block');
  await level.run({ seconds: 1 });
  await level.tap('puzzleLockNode');
  await level.run({ seconds: 1 });
  // A tap is enough to send a tile where there is room.
  await level.tap('puzzleNode/panel/tileds/0_1');
  await level.run({ seconds: 0.5 });
  await level.swipe('puzzleNode/panel/tileds/0_0', 'right', { distance: 60 });
  await pass(level);
  await give(level, 'contactLensesNode', 'boyNode');
  // The swans are on the door: so it is brought there.
  await level.drag('skirtNode', 'lock');
  // He has to get out of the skirt yet, but the last door has its wish.
  await level.run({ seconds: 4 });
  await level.drag('soundNode', 'boyNode');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test.each(['hammerNode', 'publicPhoneNode'])('%s gets him a seat among the children', async (trap) => {
  const level = await openLevel('327_10');
  await pass(level);
  await give(level, 'photoNode', 'lock');
  // It is only a photo as yet.
  await level.tap('pocketPhotoNode');
  await level.run({ seconds: 2 });
  await level.tap('photoPopNode');
  await level.run({ seconds: 1 });
  expect([level.result, level.sees('photoPopNode'), level.sees('photoNode')]).toEqual([null, false, true]);
  // On the door beside his head it hasn't met him.
  const door = level.place('lock');
  await level.drag(trap, { x: door.x - 140, y: door.y - 240 });
  await level.run({ seconds: 2 });
  // Nor has it on the carpet beside him.
  await level.drag(trap, level.at('boyNode').toWorld({ x: 135, y: 140 }));
  await level.run({ seconds: 2 });
  expect(level.sees(trap)).toBe(true);
  await level.drag(trap, 'boyNode');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});
