/*
 * Checks when delayed calls and waits come due while the game advances by counted steps. Timer
 * tests set calls through a bare component on a fresh node and compare the log after so many
 * steps; promise callbacks also need `settled`. The last test feeds frames of several lengths to
 * `game.pass` and counts steps.
 */
import { settled, steps } from 'testing/small';
import { expect, test } from 'vitest';
import { Component, game, Node, STEP, tween } from './index';
import { timers } from './Timers';

class Owner extends Component {}
const timed = (): Owner => game.root.add(new Node('t')).attach(Owner);

test('calls of equal delay keep their order, the same function replaces itself, zero is the next step', () => {
  const owner = timed();
  const done: string[] = [];
  const b = () => done.push('b');
  owner.once(() => done.push('a'), 0.1);
  owner.once(b, 0.1);
  owner.once(() => done.push('c'), 0.1);
  owner.once(() => done.push('now'));
  game.step();
  expect(done).toEqual(['now']);
  // Replacing `b` starts its age at 0 again: 0.2 s is 12 steps of 1/60 s from here, so it is
  // missing after 6.
  owner.once(b, 0.2);
  steps(6);
  expect(done).toEqual(['now', 'a', 'c']);
  steps(12);
  expect(done).toEqual(['now', 'a', 'c', 'b']);
});

test('a repeating call comes at most once a step', () => {
  const owner = timed();
  let count = 0;
  // Firing sets the age back to 0 without carrying the surplus, so one second gives 60 calls, not
  // 100.
  owner.every(() => count++, 0.01);
  steps(60);
  expect(count).toBe(60);
});

test('timers pause with a hidden node and end with a destroyed one; a free one comes in any case', async () => {
  const owner = timed();
  const done: string[] = [];
  owner.once(() => done.push('paused'), 0.1);
  owner.wait(0.1).then(() => done.push('waited'));
  game.later(() => done.push('free'), 0.1);
  owner.node.active = false;
  steps(30);
  expect(done).toEqual(['free']);
  owner.node.active = true;
  // A sleeping timer doesn't age, so the full 6 steps are still to run.
  steps(6);
  await settled();
  expect(done).toEqual(['free', 'paused', 'waited']);
  owner.wait(0.1).then(() => done.push('never'));
  owner.node.destroy();
  steps(30);
  await settled();
  expect(done).toHaveLength(3);
  // An ended owner is turned away by `add`, so nothing is left in the list.
  owner.once(() => done.push('too late'));
  expect(timers.size).toBe(0);
});

test('nobody waits any longer who goes in the very step in which the wait ends', async () => {
  const owner = timed();
  const { node } = owner;
  const done: string[] = [];
  owner.wait(0).then(() => done.push('time'));
  owner.wait(Promise.resolve('heard')).then((word) => done.push(word));
  await settled();
  expect(done).toEqual(['heard']);
  owner.wait(settled()).then(() => done.push('a sound'));
  tween(node)
    .delay(0)
    .done.then(() => done.push('a tween'));
  node.destroy();
  steps(2);
  await settled();
  expect(done).toEqual(['heard']);
});

test('steps are of one length whatever the screen does, and a long pause is dropped', () => {
  const after = (frames: number, seconds: number): number => {
    const before = game.steps;
    for (let i = 0; i < frames; i++) game.pass(seconds);
    return game.steps - before;
  };
  // 60 frames of 0.0169 s last 1.014 s, or 60.84 steps: still no 61st.
  expect([after(120, 1 / 120), after(60, 0.0169), after(30, 1 / 30), after(45, 1 / 45)]).toEqual([60, 60, 60, 60]);
  expect(after(1, 60)).toBe(6);
  expect(game.time).toBeCloseTo(game.steps * STEP);
});
