/*
 * Checks where a drawing counts as painted, first by asking the picture itself, then through
 * touches on two overlapping sprites. The second test depends on the order in which its nodes
 * begin to listen.
 */
import { game, type Node, Sprite } from 'engine';
import { show } from 'testing/small';
import { expect, test } from 'vitest';
import { picture } from './pictures';
import { prop } from './props';
import { at, clip, dot, line, path, shadow } from './svg';

const WHITE = '#ffffff';

// The triangle leaves the lower left of its box empty. The turned dot's centre goes from (50, 0)
// to (100, 0) by scale, (0, 100) by turn and (100, 100) by shift.
test.each([
  ['inside a surface', path('M-50 -50h100v100Z', WHITE), [30, -30], true],
  ['in the empty half of its box', path('M-50 -50h100v100Z', WHITE), [-30, 30], false],
  ['on a thick line', line('M0 0H80', WHITE, 20), [40, 8], true],
  ['beside it', line('M0 0H80', WHITE, 20), [40, 14], false],
  ['where a turned group has brought it', at(100, 0, dot(50, 0, 10, WHITE), 2, 90), [100, 100], true],
  ['where it was drawn before that', at(100, 0, dot(50, 0, 10, WHITE), 2, 90), [50, 0], false],
  ['in the middle of a prop', prop('soccer-ball', 100), [0, 0], true],
  ['in its shadow', shadow(200), [50, 0], false],
  ['in what only cuts something else', clip(dot(0, 0, 50, WHITE), dot(0, 90, 45, WHITE)), [0, -20], false],
] as const)('paint is found %s', (_, art, [x, y], isPainted) => {
  // With a reach of 0 only half the stroke width counts: 8 is within 10, 14 is not.
  expect(picture(art).isPainted?.({ x, y }, 0)).toBe(isPainted);
});

test('of two things that lie across each other a finger takes the one that it sees', () => {
  const corner = picture(path('M-100 -100h200v200Z', WHITE));
  const disc = picture(dot(0, 0, 60, WHITE));
  const top = show(
    <node name="top" x={500} y={500} width={400} height={400}>
      <Sprite name="disc" picture={disc} x={-60} y={-60} />
      <Sprite name="corner" picture={corner} />
    </node>,
  );
  const takes = (x: number, y: number): string | undefined => game.touches.under({ x: 500 + x, y: 500 + y })?.name;
  const listen = (...nodes: Node[]): void => nodes.forEach((node) => node.on('touchStart', () => {}));
  listen(top, top.at('corner'));
  // So far nobody else wants it, and its whole box is felt.
  expect(takes(-60, -60)).toBe('corner');
  listen(top.at('disc'));
  // The point (-10, 0) misses both shapes, by about 7 from the corner's slanted edge and 18 from
  // the disc.
  expect([takes(-60, -60), takes(50, 50), takes(-95, 95), takes(-10, 0), takes(60, -80)]).toEqual(['disc', 'corner', 'corner', 'corner', 'corner']);
});
