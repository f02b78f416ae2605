/*
 * Checks the event bus with two components that keep the last number they were handed. All tests
 * use the single instance, so beforeEach empties it before it attaches and registers two new
 * listeners.
 */
import { Component, game } from 'engine';
import { beforeEach, expect, test } from 'vitest';
import { ListenerManager, ListenerType } from './ListenerManager';

class Bar extends Component {
  shown = 0;
  show(value: number) {
    this.shown = value;
  }
}

const bus = ListenerManager.getInstance();
const { REFRESH_GOLDBAR, STOP_TIME, RECOVER_TIME } = ListenerType;
let a: Bar;
let b: Bar;

beforeEach(() => {
  bus.removeAll();
  [a, b] = [game.root.attach(Bar), game.root.attach(Bar)];
  for (const bar of [a, b]) bus.register(REFRESH_GOLDBAR, bar, bar.show);
});

test('a notice reaches every listener as itself, until it is gone', () => {
  bus.trigger(REFRESH_GOLDBAR, 250);
  expect([a.shown, b.shown]).toEqual([250, 250]);
  // The first listener leaves through the bus, the second only by removal of the component; both
  // must still hold 250 after 300 is sent.
  bus.removeByCaller(a);
  b.remove();
  bus.trigger(REFRESH_GOLDBAR, 300);
  bus.trigger(ListenerType.SHOW_TAP);
  expect([a.shown, b.shown]).toEqual([250, 250]);
});

test('one event is left, others stay', () => {
  for (const bar of [a, b]) for (const event of [STOP_TIME, RECOVER_TIME]) bus.register(event, bar, bar.show);
  bus.removeBy(STOP_TIME, a);
  expect([bus.has(STOP_TIME, a, a.show), bus.has(STOP_TIME, b, b.show), bus.has(RECOVER_TIME, a, a.show)]).toEqual([false, true, true]);
  // The second bar still listens to STOP_TIME, so the last null comes from the missing handler
  // alone.
  expect([bus.find('', a, a.show), bus.find(STOP_TIME, null, a.show), bus.find(STOP_TIME, b, null)]).toEqual([null, null, null]);
});
