/*
 * Checks that a covered node halts its updates, timers and tweens together while the popup over it
 * runs on. The tests read update count, timer count and x as one triple, and move time on with
 * game.step(), sixty to a second, so the expected numbers can be exact.
 */
import { show } from 'testing/small';
import { expect, test } from 'vitest';
import { Component, game, tween } from './index';

class Counts extends Component {
  steps = 0;
  ticks = 0;
  override start(): void {
    this.every(() => (this.ticks += 1), 0.3);
  }
  override update(): void {
    this.steps += 1;
  }
}

test('below a popup everything stands still, the popup itself goes on, and fingers let go', () => {
  const top = show(
    <node name="top">
      <node name="play" width={10} height={10}>
        <Counts />
        <node name="popup" x={100} active={false}>
          <Counts />
        </node>
      </node>
      <node name="beside">
        <Counts />
      </node>
    </node>,
  );
  const [play, popup, beside] = ['play', 'play/popup', 'beside'].map((path) => top.at(path)) as [typeof top, typeof top, typeof top];
  const state = () => [play, popup, beside].map((node) => [node.the(Counts).steps, node.the(Counts).ticks, node.x]);
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds * 60; i++) game.step();
  };
  let ends = '';
  for (const end of ['touchEnd', 'touchCancel']) play.on(end, () => (ends += end));
  for (const node of [play, beside]) tween(node).by(2, { x: 120 });
  game.touches.put('start', { x: 0, y: 0 });
  pass(1);
  popup.active = true;
  game.cover(play, popup);
  expect(ends).toBe('touchCancel');
  const [before] = state();
  pass(1);
  // The popup was hidden for the first second, so it counts from zero: 60 steps, and ticks at 0.3,
  // 0.6 and 0.9. No tween moves its x.
  expect(state()).toEqual([before, [60, 3, 100], [120, 6, 120]]);
  popup.active = false;
  pass(1);
  // Play goes on from where it stood and catches nothing up: 60 + 60 steps, 3 + 3 ticks, x from 60
  // to 120.
  expect(state()[0]).toEqual([120, 6, 120]);
});

test('of two popups the newer one goes on, and then the other one', () => {
  const play = show(
    <node name="play">
      <node name="letter">
        <Counts />
      </node>
      <node name="hint">
        <Counts />
      </node>
    </node>,
  );
  const popups = ['letter', 'hint'].map((name) => play.at(name));
  for (const popup of popups) game.cover(play, popup);
  const steps = () => popups.map((popup) => popup.the(Counts).steps);
  game.step();
  // The last cover that applies decides: hint is stilled by letter's entry, then freed by its own;
  // letter is stilled by hint's.
  expect(steps()).toEqual([0, 1]);
  play.at('hint').active = false;
  game.step();
  expect(steps()).toEqual([1, 1]);
});
