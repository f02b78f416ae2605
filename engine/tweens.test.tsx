/*
 * Runs tweens on a bare node or a plain object, moves the engine on by a counted number of steps,
 * then compares the fields. Six steps cover a tween of 0.1 seconds. Tests that wait for a promise
 * also await settled(), because a tween tells its listeners in a microtask after the step that
 * ends it. The shared log records calls and starts empty for each test.
 */
import { settled, show, steps } from 'testing/small';
import { beforeEach, expect, test, vi } from 'vitest';
import { EASINGS, game, type Node, pauseTweens, problems, resumeTweens, stopTweens, tween } from './index';

let log: string[] = [];
beforeEach(() => {
  log = [];
});

const still = (): Node => show(<node name="n" />);

test('go to values and by amounts, together and in turn', async () => {
  const node = still();
  let isOver = false;
  tween(node)
    .to(0.5, { x: 100 })
    .by(0.5, { x: 20 })
    .set({ y: 7 })
    .call(() => log.push('called'))
    .done.then(() => (isOver = true));
  tween(node).by(1, { angle: 90 });
  // Two amounts on one field add up: 90 - 30 leaves 60.
  tween(node).by(1, { angle: -30 });
  steps(60);
  await settled();
  expect([Math.round(node.x), node.y, Math.round(node.angle), isOver]).toEqual([120, 7, 60, true]);
});

test('an easing may end where it began, and opacity is clamped', () => {
  const node = still();
  tween(node).to(0.5, { scaleX: 1.2, scaleY: 1 / 1.2 }, 'jelly');
  // Whatever opacity the node starts with, adding 255 must not carry it past 255.
  tween(node).by(0.5, { opacity: 255 });
  steps(40);
  expect(node.scaleX).toBeCloseTo(1);
  expect(node.opacity).toBe(255);
});

test('rounds: any number, for ever, and never without end in one step', () => {
  const node = still();
  tween(node).repeat(3, (t) => t.by(0.1, { x: 10 }));
  tween(node).forever((t) => t.by(0.1, { y: 5 }).by(0.1, { y: -5 }));
  // A round that takes no time could spin for ever inside one step, so 60 steps may log at most 60
  // dots.
  tween(node).forever((t) => t.call(() => log.push('.')));
  steps(60);
  expect(node.x).toBeCloseTo(30);
  expect(Math.abs(node.y)).toBeLessThan(6);
  expect(log.length).toBeLessThanOrEqual(60);
});

test('hiding holds a running tween; one that is started on a hidden node runs; stop and pause reach all', () => {
  const node = still();
  tween(node).to(0.1, { x: 100 });
  game.step();
  node.active = false;
  // Hiding holds only what runs at that moment, so this later tween still reaches 100.
  tween(node).to(0.1, { y: 100 });
  steps(10);
  expect(node.x).toBeLessThan(50);
  expect(node.y).toBe(100);
  node.active = true;
  // Pausing has a flag of its own, apart from the hold that hiding sets, so x must stay put
  // although the node is shown again.
  pauseTweens(node);
  steps(10);
  expect(node.x).toBeLessThan(50);
  resumeTweens(node);
  steps(10);
  expect(node.x).toBe(100);
  tween(node).to(0.1, { x: 0 });
  stopTweens(node);
  steps(10);
  expect(node.x).toBe(100);
});

test('any number of any thing, in turn and side by side; a step that calls the tween off is its last', () => {
  const node = still();
  const money = { total: 0 };
  // The easing ends at 2, so total overshoots its target of 50 and lands on 100. The delay in the
  // other row is twice as long, so it logs the final value.
  tween(money, node).parallel(
    (t) => t.to(0.1, { total: 50 }, (k) => 2 * k),
    (t) => t.delay(0.2).call(() => log.push(`${money.total}`)),
  );
  tween(node)
    .tag('short')
    .call(() => stopTweens(node, 'short'))
    .call(() => log.push('never'));
  steps(6);
  expect(money.total).toBe(100);
  steps(6);
  expect(log).toEqual(['100']);
  tween(money, node).repeat(2, (t) => t.by(0.1, { total: 1 }));
  steps(20);
  expect(money.total).toBe(102);
});

test('easings begin and end exactly where they are told, but for those that come back', () => {
  // An easing that doesn't run from exactly 0 to exactly 1 has to be named in the list below, in
  // the order of EASINGS.
  const others = Object.entries(EASINGS).filter(([, ease]) => ease(0) !== 0 || ease(1) !== 1);
  expect(others.map(([name]) => name)).toEqual(['jelly', 'swell']);
});

test('a mirrored node stays upright when its scale is tweened', () => {
  const node = still();
  node.scaleX = -1;
  tween(node).by(0.1, { scale: 0.5 });
  steps(3);
  expect(node.scaleY).toBeGreaterThan(1);
  steps(3);
  tween(node).to(0.2, { scale: 1 });
  // Half of the 12 steps, so scaleY is still on its way from 1.5 back to 1, at about 1.25.
  steps(6);
  expect(node.scaleY).toBeGreaterThan(1);
});

test('an error in one tween ends it alone', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const node = still();
  // The throw leaves advance() and is caught for this tween alone, so the loop in runTweens still
  // reaches the next one.
  tween(node).run(1, () => {
    throw new Error('ouch');
  });
  tween(node).to(0.1, { x: 100 });
  steps(10);
  expect([problems.splice(0), node.x]).toEqual([['n: tween: ouch'], 100]);
});

test('a promise of a tween never settles once its node is gone', async () => {
  const node = still();
  let isOver = false;
  tween(node)
    .to(0.1, { x: 1 })
    .done.then(() => (isOver = true));
  node.destroy();
  steps(20);
  // Gives a promise that had resolved the chance to set the flag; without this the check would
  // pass too early.
  await settled();
  expect(isOver).toBe(false);
});
