/*
 * Checks which node gets a finger's events, in what order, and when a finger is ignored or
 * cancelled. Tests build a small tree, let nodes write what they hear into a shared log, queue
 * input with `put` and then step the game, because input is handed out only in a step. The
 * expected log therefore fixes the order from the owner up to its ancestors as well as the events
 * themselves.
 */
import { show } from 'testing/small';
import { beforeEach, expect, test } from 'vitest';
import { game, type Node, TOUCH_EVENTS } from './index';

let log: string[] = [];
beforeEach(() => {
  log = [];
});

const at = (x: number, y: number) => ({ x, y });
const hears = (node: Node, label = node.name): Node => {
  // The listener reads `log` when it runs, so it goes on working after a test puts a new array
  // there.
  for (const type of TOUCH_EVENTS) node.on(type, () => log.push(`${label} ${type.slice(5).toLowerCase()}`));
  return node;
};
/**
 * Both small nodes are centred on their place: `low` covers x 50 to 150 and `high` 70 to 170, so x
 * 130 lies in both and x 100 too. The root is wide enough to count as ground.
 */
const scene = (): Node =>
  show(
    <node name="root" width={1000} height={1000} anchorX={0} anchorY={0}>
      <node name="low" x={100} y={100} width={100} height={100} />
      <node name="high" x={120} y={100} width={100} height={100} opacity={0} />
    </node>,
  );

const showPair = (): void => {
  const top = show(
    <node name="top">
      <node name="a" width={10} height={10} />
      <node name="b" x={50} width={10} height={10} />
    </node>,
  );
  for (const node of top.children) hears(node);
};

test('the topmost listening node takes the touch, invisible or not, and its ancestors hear of it', () => {
  const root = hears(scene());
  hears(root.at('low'));
  game.touches.put('start', at(130, 100));
  game.touches.put('end', at(130, 100));
  game.step();
  expect(log).toEqual(['low start', 'root start', 'low end', 'root end']);
  log = [];
  hears(root.at('high'));
  game.touches.put('start', at(130, 100));
  game.step();
  expect(log[0]).toBe('high start');
});

test('the owner keeps the touch through re-parenting; lifted outside it is a cancel; moves are summed up', () => {
  const root = scene();
  const low = hears(root.at('low'));
  let moved = 0;
  low.on('touchMove', (touch) => (moved += touch.delta.x));
  game.touches.put('start', at(100, 100));
  game.step();
  // The new parent moves `low` from under the finger, yet the touch keeps its target. The ten
  // moves are queued as one input ending at x 400, so a single event brings a delta of 300.
  root.at('high').add(low);
  for (let i = 1; i <= 10; i++) game.touches.put('move', at(100 + i * 30, 100));
  game.step();
  game.touches.put('end', at(900, 900));
  game.step();
  expect(log).toEqual(['low start', 'low move', 'low cancel']);
  expect(moved).toBe(300);
});

test('listeners that are added during the touch hear the rest of it; a second finger is ignored', () => {
  const root = scene();
  // The root starts to listen while the touch is on its way up from `low`, early enough to hear
  // this same start.
  root.at('low').on('touchStart', () => hears(root));
  game.touches.put('start', at(100, 100), 1);
  game.touches.put('start', at(100, 100), 2);
  game.touches.put('end', at(100, 100), 2);
  game.step();
  expect(log).toEqual(['root start']);
  game.touches.put('end', at(100, 100), 1);
  game.step();
  expect(log).toEqual(['root start', 'root end']);
});

test('ancestors hear of a touch also when a handler takes its node away', () => {
  const root = hears(scene());
  const low = root.at('low');
  // The lineage is read once, before the first handler runs, so detaching `low` doesn't keep the
  // end from the root.
  low.on('touchEnd', () => low.detach());
  game.touches.put('start', at(100, 100));
  game.touches.put('end', at(100, 100));
  game.step();
  expect(log).toEqual(['root start', 'root end']);
});

test('an ancestor may take the touch over; a node that is hidden while it is held gets a cancel', () => {
  const root = scene();
  const low = hears(root.at('low'));
  // `low` hears the move first; then the takeover sends it a cancel that stops below the root, and
  // the end goes to the root as the new owner.
  root.on('touchMove', (touch) => touch.takeOver(root));
  root.on('touchEnd', () => log.push('root end'));
  game.touches.put('start', at(100, 100));
  game.step();
  game.touches.put('move', at(120, 100));
  game.step();
  game.touches.put('end', at(120, 100));
  game.step();
  expect(log).toEqual(['low start', 'low move', 'low cancel', 'root end']);
  log = [];
  game.touches.put('start', at(100, 100));
  game.step();
  low.active = false;
  // An end on a hidden target is told as a cancel, so the root's `touchEnd` handler adds nothing.
  game.touches.put('end', at(100, 100));
  game.step();
  expect(log).toEqual(['low start', 'low cancel']);
});

test('a finger on nothing keeps nobody out; one that comes a little early has its turn when the other lifts, a resting palm never', () => {
  showPair();
  const put = (kind: 'start' | 'end', x: number, id: number, steps = 1) => {
    game.touches.put(kind, at(x, 0), id);
    for (let i = 0; i < steps; i++) game.step();
  };
  put('start', 900, 1);
  put('start', 0, 2);
  put('start', 50, 3);
  // Finger 3 has waited one step, within the 30 allowed, so `b` starts as soon as `a` ends.
  put('end', 0, 2);
  put('end', 50, 3);
  expect(log.splice(0)).toEqual(['a start', 'a end', 'b start', 'b end']);
  put('start', 0, 2);
  // After 60 steps the wait is too long: finger 3 is dropped when finger 2 lifts, and its own end
  // finds nothing.
  put('start', 50, 3, 60);
  put('end', 0, 2);
  put('end', 50, 3);
  expect(log).toEqual(['a start', 'a end']);
});

test('a thumb may rest on bare ground if whoever hears it there says so, but not on what lies there', () => {
  const root = scene();
  // `leaveRoom` counts only if the root itself is the target. Finger 1 on bare ground lets finger
  // 2 in; finger 2 is on `low`, so finger 3 has to wait.
  root.on('touchStart', (touch) => touch.leaveRoom());
  hears(root.at('low'));
  game.touches.put('start', at(900, 900), 1);
  for (const finger of [2, 3]) game.touches.put('start', at(100, 100), finger);
  game.step();
  expect(log).toEqual(['low start']);
});

test('a thumb that rests where something has gone keeps nobody out', () => {
  showPair();
  game.touches.put('start', at(0, 0), 1);
  game.step();
  // A hidden target makes finger 1 idle. It sends no further input, so no cancel for `a` is in the
  // log.
  game.root.at('top/a').active = false;
  game.touches.put('start', at(50, 0), 2);
  game.touches.put('end', at(50, 0), 2);
  game.step();
  expect(log).toEqual(['a start', 'b start', 'b end']);
});

test('two fingers, where a scene asks for them; a finger whose end got lost begins anew', () => {
  showPair();
  game.touches.severalFingers = true;
  game.touches.put('start', { x: 0, y: 0 }, 1);
  game.touches.put('start', { x: 50, y: 0 }, 2);
  game.touches.put('end', { x: 0, y: 0 }, 1);
  // Finger 2 is still held, so its old touch is cancelled before the new one begins.
  game.touches.put('start', { x: 50, y: 0 }, 2);
  game.step();
  expect(log).toEqual(['a start', 'b start', 'a end', 'b cancel', 'b start']);
});

test('of a double tap the second half is not for what has come between; a finger that comes a moment later is heard', () => {
  hears(scene().at('low'));
  const tapAfter = (steps: number): string[] => {
    game.touches.ignoreDoubleTap();
    // The tap is handled one step after the loop, at step 1, 16 or 19; fingers are ignored before
    // step 18. The move goes nowhere, so it isn't told either.
    for (let i = 0; i < steps; i++) game.step();
    for (const kind of ['start', 'move', 'end'] as const) game.touches.put(kind, at(100, 100));
    game.step();
    return log.splice(0);
  };
  expect([tapAfter(0), tapAfter(15), tapAfter(18)]).toEqual([[], [], ['low start', 'low end']]);
});

test('where something new has come in one place only, fingers elsewhere are felt', () => {
  hears(scene().at('low'));
  const tapBeside = (x: number): string[] => {
    game.touches.ignoreDoubleTap(at(x, 100));
    for (const kind of ['start', 'end'] as const) game.touches.put(kind, at(100, 100));
    game.step();
    return log.splice(0);
  };
  // The distances are 0, 30 and 100, and the limit is 80. Each call moves the deaf place, so the
  // third tap is heard although few steps have passed.
  expect([tapBeside(100), tapBeside(130), tapBeside(200)]).toEqual([[], [], ['low start', 'low end']]);
});
