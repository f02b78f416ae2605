/*
 * Checks that a change of look ends in the right children being active, even when a second request
 * overtakes a running sweep, and that a heap switches only what it lists.
 */
import { Mask } from 'engine';
import { run, settled, show } from 'testing/small';
import { expect, test } from 'vitest';
import { Heap } from './Heap';
import { changeLook, showOnly } from './looks';

/**
 * Only "old" starts active: a "fill" sweeps just when there is an active look to replace.
 */
const things = () =>
  show(
    <node>
      {['old', 'new', 'newest'].map((name) => (
        <node name={name} width={100} height={100} active={name === 'old'} />
      ))}
    </node>,
  );

test.each([
  ['another look', (it: ReturnType<typeof things>) => void changeLook(it, 'newest', 'fill'), 'newest'],
  ['the same one at once', (it: ReturnType<typeof things>) => void showOnly(it, 'new'), 'new'],
  ['a way back', (it: ReturnType<typeof things>) => void showOnly(it, 'old'), 'old'],
])('while one look sweeps over the old one, %s is asked for: only that stays', async (_, ask, left) => {
  const parent = things();
  void changeLook(parent, 'new', 'fill');
  run(0.2);
  // This replaces the look remembered for the parent, so the first sweep, ending late, no longer
  // shows "new" unless that was asked for again.
  ask(parent);
  run(0.4);
  await settled();
  run(1);
  await settled();
  expect([parent.children.flatMap(({ name, active }) => (active ? name : [])), parent.all(Mask)]).toEqual([[left], []]);
});

test('a heap has some of its things in each look, and nothing else comes or goes', async () => {
  const heap = show(
    <node>
      <Heap of={{ all: ['stone', 'tub'], half: ['stone'] }} look="all" />
      {['stone', 'tub', 'cart'].map((name) => (
        <node name={name} />
      ))}
    </node>,
  );
  const there = async (look: string): Promise<string[]> => {
    void changeLook(heap, look);
    run(1);
    await settled();
    return heap.children.flatMap(({ name, active }) => (active ? name : []));
  };
  // Awaited from left to right: the tub goes, then returns, while the cart, in neither list, stays
  // throughout.
  expect([await there('half'), await there('all')]).toEqual([
    ['stone', 'cart'],
    ['stone', 'tub', 'cart'],
  ]);
});
