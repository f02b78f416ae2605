/*
 * Runs a board's tweens by hand-set seconds and checks when the promise of its way settles.
 */
import { run, settled, show } from 'testing/small';
import { expect, test } from 'vitest';
import { Board } from './Board';
import { SignBoard } from './parts';

test('a board that is told to hurry comes in time, however often it is told, and can be read', async () => {
  const board = show(<SignBoard name="dropNode" y={0} seconds={10} />).the(Board);
  let hasCome = false;
  void board.dropNodemvoe().then(() => {
    hasCome = true;
  });
  // Within the 0.16 second fade-in, which `hurry` must not stop.
  run(0.1);
  // 2.1 seconds in all: enough only if later calls don't start the two seconds anew.
  for (let i = 0; i < 3; i++) {
    board.hurry(2);
    run(0.7);
  }
  await settled();
  expect([hasCome, board.node.opacity]).toEqual([true, 255]);
});

test('whoever takes something while the board still springs back is waited for, and a new way forgets the old one', async () => {
  const board = show(<SignBoard name="dropNode" y={0} seconds={1} bounces />).the(Board);
  const come: string[] = [];
  void board.dropNodemvoe().then(() => come.push('first'));
  // Past the 1 second way, amid the 0.5 second spring.
  run(1.2);
  board.pause();
  run(2);
  board.resume();
  void board.dropNodemvoe().then(() => come.push('second'));
  run(2);
  await settled();
  expect(come).toEqual(['second']);
});
