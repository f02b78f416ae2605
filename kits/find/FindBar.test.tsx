/*
 * Checks that titles in a FindBar stay readable inside their slots, and that a tapped slot moves.
 */
import { TYPE } from 'art/components/ui/caption';
import { Label, Sprite } from 'engine';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { FindBar } from './FindBar';

test.each([
  [['椰子', '酱'], 1],
  [['假宝宝', '逃兵'], 1],
  [['还差两盘', '先转一圈'], 2],
  [['10086', '5'], 1],
])('five in a row, %s can still be read, and stay in their slots', async (titles, lines) => {
  const level = await openScene(
    <FindBar inRow={5} titles={titles}>
      {titles.map(() => (
        <Sprite />
      ))}
    </FindBar>,
  );
  const { set, node } = level.at('icon_1/title').the(Label);
  expect(set.size).toBeGreaterThanOrEqual(TYPE.tiny);
  expect(set.lines).toHaveLength(lines);
  expect(node.height).toBeLessThanOrEqual(66);
  // Five slots share 720 - 32 - 4 * 10 = 648, so each is 129.6 wide and its right edge is at 64.8.
  expect(node.x + set.width / 2).toBeLessThanOrEqual(65);
});

test('a slot that is tapped gives a little', async () => {
  const level = await openScene(
    <FindBar>
      <Sprite />
      <Sprite />
    </FindBar>,
  );
  await level.tap(level.place('icon_2'));
  await level.run({ seconds: 0.1 });
  // Looked at after 0.1 seconds, while the tapped slot is still moving; its neighbour must keep a
  // scale of exactly 1.
  expect([1, 2].map((no) => level.at(`icon_${no}`).scaleX === 1)).toEqual([true, false]);
});
