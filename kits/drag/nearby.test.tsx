/*
 * Checks that a touch or a drop that just misses a thing still finds it. No finger is put down for
 * the touches: `game.touches.under` tells who would get one 20 units outside a thing's box,
 * against neighbours or a picture behind. The last test asks `placeBeside` where a drop goes.
 */
import { Prop, Thing } from 'art/components';
import { Component, game, middle } from 'engine';
import { onTap } from 'kits/story/taps';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Draggable } from './Draggable';
import { Outline } from './hits';
import { placeBeside } from './nearby';

test('a thumb right beside a thing takes it, the nearest of two, but not if it comes down on another thing', async () => {
  const level = await openScene(
    <node name="level">
      <Prop name="egg" of="egg" size={100} x={-80}>
        <Draggable />
      </Prop>
      <Prop name="bone" of="bone" size={100} x={80}>
        <Draggable />
      </Prop>
      <Prop name="key" of="key" size={100} x={80} y={-110} />
    </node>,
  );
  // The way is a unit step: { x: -1, y: 0 } leads to the middle of the left edge, then 20 units
  // further left.
  const taken = (name: string, way: { x: number; y: number }): string | undefined => {
    const { x, y, width, height } = level.at(name).worldBox();
    const edge = { x: x + width / 2 + (way.x * width) / 2, y: y + height / 2 + (way.y * height) / 2 };
    return game.touches.under({ x: edge.x + 20 * way.x, y: edge.y + 20 * way.y })?.name;
  };
  expect([taken('egg', { x: -1, y: 0 }), taken('egg', { x: 1, y: 0 }), taken('bone', { x: -1, y: 0 })]).toEqual(['egg', 'egg', 'bone']);
  // The key has no Draggable, yet the bone must not get a touch on its middle. Just above the key,
  // towards the bone, it does.
  expect(game.touches.under(middle(level.at('key').worldBox()))?.name).not.toBe('bone');
  expect(taken('key', { x: 0, y: 1 })).toBe('bone');
  // Once disabled, the egg must no longer draw in what comes down beside it.
  level.at('egg').the(Draggable).enabled = false;
  expect(taken('egg', { x: -1, y: 0 })).not.toBe('egg');
});

test.each([true, false])(
  'a thumb right beside a thing means it, also where the picture on which it lies answers taps (there from the start: %s)',
  async (active) => {
    const level = await openScene(
      <node name="level">
        <node name="picture" width={720} height={1280} active={active}>
          <Thing name="egg" of="toolCase" />
        </node>
      </node>,
    );
    const owner = level.root.attach(class extends Component {});
    // Listeners come before the picture is switched on: with false, both are added while it is
    // still inactive.
    for (const name of ['picture', 'egg']) onTap(level.at(name), owner, () => {});
    level.at('picture').active = true;
    await level.run({ seconds: 0.1 });
    const { x, y, width, height } = level.at('egg').worldBox();
    expect(game.touches.under({ x: x + width / 2, y: y + height + 20 })?.name).toBe('egg');
  },
);

// Here the egg is no child of the wide picture but lies beside it in the tree, 400 below the key.
test.each([1, 0])('a thumb right beside a thing on a shelf takes it, and not the wide picture behind with %i things on it', async (count) => {
  const level = await openScene(
    <node name="level">
      <node name="wide" width={720} height={1280}>
        {Array.from({ length: count }, () => (
          <Prop name="key" of="key" size={100} />
        ))}
      </node>
      <Prop name="egg" of="egg" size={100} y={-400}>
        <Draggable />
      </Prop>
    </node>,
  );
  const owner = level.at('wide').attach(class extends Component {});
  onTap(level.at('wide'), owner, () => {});
  const { x, y, width, height } = level.at('egg').worldBox();
  expect(game.touches.under({ x: x + width / 2, y: y + height + 20 })?.name).toBe('egg');
});

test('what is let go right beside a place is for that one, and not for a larger one whose outline leaves room for it', async () => {
  const level = await openScene(
    <node name="level">
      <node name="large" width={300} height={300}>
        <Outline
          corners={[
            { x: -150, y: -150 },
            { x: 0, y: 150 },
            { x: -150, y: 150 },
          ]}
        />
      </node>
      <node name="small" x={110} y={-50} width={60} height={60} />
      <node name="coin" />
    </node>,
  );
  const [large, small, coin] = [level.at('large'), level.at('small'), level.at('coin')];
  // The point is 10 below the small place, at x 110, y -90. The large one's box holds it, but at
  // that height its triangle only spans x -150 to -120.
  expect(placeBeside([large, small], small.toWorld({ x: 0, y: -40 }), coin)).toBe(small);
});
