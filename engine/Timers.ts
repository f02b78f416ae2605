import type { Component } from './Component';
import { guarded } from './problems';
import { standsStill } from './standstill';

interface Timer {
  readonly owner: Component | null;
  readonly fn: () => void;
  readonly delay: number;
  readonly repeats: boolean;
  /** The step in which it was set: it begins to run in the next one. */
  readonly born: number;
  age: number;
  gone: boolean;
}

const isAsleep = ({ owner }: Timer): boolean => owner !== null && (!owner.isRunning || standsStill(owner.node));

/** Steps are added up as fractions: what is this close counts as reached. */
const CLOSE = 1e-6;

/** All pending calls, by their order of setting. */
class Timers {
  private list: Timer[] = [];
  private now = 0;

  get size(): number {
    return this.list.length;
  }

  add(owner: Component | null, fn: () => void, delay: number, repeats: boolean): void {
    if (owner?.life.ended) return;
    if (owner) this.cancel(owner, fn);
    this.list.push({ owner, fn, delay, repeats, born: this.now, age: 0, gone: false });
  }

  cancel(owner: Component | null, fn: () => void): void {
    this.drop((t) => t.owner === owner && t.fn === fn);
  }
  cancelAll(owner: Component): void {
    this.drop((t) => t.owner === owner);
  }

  /** A new step: what is set from now on waits for the next one. */
  begin(): void {
    this.now += 1;
  }

  /** Fires what is due, longest overdue first, else in the order of setting. */
  run(seconds: number, ofComponents: boolean): void {
    const due: Timer[] = [];
    for (const timer of this.list) {
      if (timer.born >= this.now || (timer.owner !== null) !== ofComponents || isAsleep(timer)) continue;
      timer.age += seconds;
      if (timer.age >= timer.delay - CLOSE) due.push(timer);
    }
    if (due.length > 1) due.sort((a, b) => (Math.abs(b.age - b.delay - a.age + a.delay) < CLOSE ? 0 : b.age - b.delay - a.age + a.delay));
    for (const timer of due) this.fire(timer);
  }

  clear(): void {
    this.drop(() => true);
  }

  private fire(timer: Timer): void {
    if (timer.gone || isAsleep(timer)) return;
    timer.age = 0;
    if (!timer.repeats) this.drop((t) => t === timer);
    guarded(timer.owner, 'timer', timer.fn);
  }

  private drop(isMeant: (timer: Timer) => boolean): void {
    let dropped = false;
    for (const timer of this.list) {
      if (!isMeant(timer)) continue;
      timer.gone = true;
      dropped = true;
    }
    if (dropped) this.list = this.list.filter((t) => !t.gone);
  }
}

export const timers = new Timers();
