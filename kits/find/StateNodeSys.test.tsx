/*
 * Runs a `StateNodeSys` over three doors, step by step, and compares what it tells with fixed
 * lists. `watched` builds the scene and gathers the events in arrays that go on filling, so each
 * test clears them or notes their length before it reads on.
 */
import { STEP } from 'engine';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { StateCom } from './entities';
import { StateNodeSys } from './StateNodeSys';

/**
 * The doors are named `door_3`, `door_2`, `door_1` in scene order, so that a visit by number
 * differs from one in scene order.
 */
const watched = async (fields: Partial<StateNodeSys> = {}, states = [0, 1, 0]) => {
  const level: Level = await openScene(
    <node name="level">
      {states.map((state, i) => (
        <node name={`door_${states.length - i}`}>
          <StateCom state={state} />
        </node>
      ))}
    </node>,
  );
  const watcher = level.root.attach(StateNodeSys, fields);
  const heard: string[] = [];
  for (const type of ['enter_state', 'leave_state'])
    watcher.on(type, (id: number, state?: number) => void heard.push([type.split('_')[0], id, state].filter((word) => word !== undefined).join(' ')));
  const updates: [number, number, number][] = [];
  watcher.on('update_state', (...update: [number, number, number]) => void updates.push(update));
  return { level, watcher, heard, updates };
};

test('each new state is told once, and left when the watcher goes', async () => {
  const { level, watcher, heard, updates } = await watched();
  await level.run({ seconds: 2 * STEP });
  expect([heard, updates.length]).toEqual([['enter 3', 'enter 2', 'enter 1'], 6]);
  heard.length = 0;
  // The change falls into a step without interaction, and is told only in the next one: first the
  // left state 1, then the entry.
  watcher.setAttrById(2, { state: 5 });
  watcher.interactable = false;
  await level.step();
  watcher.interactable = true;
  await level.step();
  expect(heard).toEqual(['leave 2 1', 'enter 2']);
  watcher.enabled = false;
  watcher.enabled = true;
  await level.step();
  expect(heard.slice(2)).toEqual(['leave 3 0', 'leave 2 5', 'leave 1 0', 'enter 3', 'enter 2', 'enter 1']);
});

// With one a step, the fourth run is empty: nobody is left, so that step only clears the found
// flags, and 1 comes again in the fifth.
test.each([
  ['by their numbers, one a step', { updateType: 2 }, [[1], [2], [3], [], [1]], 1 / 3],
  ['at random, until all had their turn', { updateType: 1, updateCount: 2 }, [2, 1, 0, 2, 1], 2 / 3],
  ['in every second step', { intervalFrame: 2 }, [[], [3, 2, 1], [], [3, 2, 1], []], 1 / 3],
] as const)('entities are visited %s', async (_, fields, runs, share) => {
  const { level, updates } = await watched(fields);
  const seen: (number | number[])[] = [];
  for (const run of runs) {
    const before = updates.length;
    await level.step();
    const ids = updates.slice(before).map(([id]) => id);
    seen.push(typeof run === 'number' ? ids.length : ids);
  }
  expect(seen).toEqual(runs);
  expect(updates.every(([, seconds, one]) => Math.abs(one - share) < 1e-9 && Math.abs(seconds * share - STEP) < 1e-9)).toBe(true);
});
