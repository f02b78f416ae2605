/*
 * These tests drive the effect by hand: `run` moves the time on, and `settled` lets promises go on
 * in between. They follow the covers from the first to the last, and check that they go even if
 * the change fails.
 */
import { Snapshot } from 'engine';
import { run, settled, show } from 'testing/small';
import { expect, test } from 'vitest';
import { TransitionEffect } from './TransitionEffect';

test('the scene changes at once behind its picture, which goes within a second; the next change waits for that', async () => {
  const top = show(
    <node>
      <TransitionEffect scene="scene" />
      <node name="scene" />
      <node name="bar" />
    </node>,
  );
  const [effect, scene] = [top.the(TransitionEffect), top.at('scene')];
  // The last child must stay "bar": covers are inserted right above the scene, not on top of
  // everything.
  const seen = () => [
    scene.x,
    top
      .all(Snapshot)
      .filter((one) => one.isAlive)
      .map(({ node }) => (node.opacity / 255).toFixed(1)),
    top.children.at(-1)?.name,
  ];
  const done: number[] = [];
  // Both are asked for at once, so x stays 1 until the first fade is done.
  for (const x of [1, 2]) void effect.transition(() => Object.assign(scene, { x })).then(() => done.push(x));
  await settled();
  expect(seen()).toEqual([1, ['1.0'], 'bar']);
  run(1 / 60);
  await settled();
  run(0.5);
  expect(seen()).toEqual([1, ['1.0', '0.5'], 'bar']);
  run(0.5);
  await settled();
  expect([done, ...seen()]).toEqual([[1], 2, ['1.0'], 'bar']);
  // The second change gets past its waits, then 1.1 seconds outlast its fade of one second.
  for (const seconds of [0.1, 1.1, 0.1]) {
    run(seconds);
    await settled();
  }
  expect([done, ...seen()]).toEqual([[1, 2], 2, [], 'bar']);
});

test('a change that throws leaves no cover behind, and whoever asked for it hears of it', async () => {
  const top = show(
    <node>
      <TransitionEffect scene="scene" />
      <node name="scene" />
    </node>,
  );
  const lost = new Error('No such room');
  const change = (): never => {
    throw lost;
  };
  // The first cover is there before the change runs, so there is one to clear away when it throws.
  await expect(top.the(TransitionEffect).transition(change)).rejects.toBe(lost);
  expect(top.children.filter(({ isAlive }) => isAlive)).toEqual([top.at('scene')]);
});
