/*
 * Checks how a label shrinks or breaks its text to fit, and else widens its node.
 */
import { Label } from 'engine';
import { show } from 'testing/small';
import { expect, test } from 'vitest';

test('a text fits into the room that markup gives it, in whatever order', () => {
  const node = show(<Label text="谁偷吃了太后的月饼" width={100} height={30} fit="shrink" />);
  expect(node.width).toBe(100);
  // Nine letters share a width of 100, so each has about 11.
  expect(node.the(Label).set.size).toBeLessThan(12);
  const broken = show(<Label text="很长很长很长很长很长的名字" size={40} width={180} height={40} fit="shrink" />);
  expect(broken.the(Label).set.lines.map((line) => line.length)).toEqual([7, 6]);
  const grown = show(<Label text="月饼" size={20} />);
  expect(grown.width).toBe(40);
});
