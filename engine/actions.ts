/** What a tween is made of: each takes the time that passes, and hands on what it does not use. */
import type { Easing } from './easing';
import { addedTo, between, Field, split } from './fields';

/** Takes time and gives back what it did not use; -1 while it goes on. */
export interface Action {
  begin(): void;
  advance(seconds: number): number;
}

const CLOSE = 1e-6;

export const instantly = (run: () => void): Action => ({
  begin() {},
  advance(seconds) {
    run();
    return seconds;
  },
});

/** Calls `show` with the eased share of the time that has passed. */
export const over = (duration: number, ease: Easing, begin: () => void, show: (k: number) => void): Action => {
  let age = 0;
  return {
    begin() {
      age = 0;
      begin();
    },
    advance(seconds) {
      age += seconds;
      const isDone = age >= duration - CLOSE;
      show(ease(isDone ? 1 : age / duration));
      return isDone ? Math.max(0, age - duration) : -1;
    },
  };
};

export const towards = (target: object, duration: number, values: object, ease: Easing): Action => {
  const fields = split<number>(values).map(([key, end]) => ({ field: new Field(target, key), end, start: 0, mix: between(key) }));
  return over(
    duration,
    ease,
    () => {
      for (const one of fields) one.start = one.field.own;
    },
    (k) => {
      for (const { field, mix, start, end } of fields) field.own = mix(start, end, k);
    },
  );
};

/** Adds up with whatever else moves the same field. */
export const further = (target: object, duration: number, values: object, ease: Easing): Action => {
  const changes = split<number>(values);
  let fields: { add: ReturnType<typeof addedTo>; change: number }[] = [];
  return over(
    duration,
    ease,
    () => {
      fields = changes.map(([key, change]) => ({ add: addedTo(new Field(target, key)), change }));
    },
    (k) => {
      for (const { add, change } of fields) add(change * k);
    },
  );
};

export const inTurn = (actions: readonly Action[], whole: { readonly isOver: boolean }): Action => {
  let at = 0;
  return {
    begin() {
      at = 0;
      actions[0]?.begin();
    },
    advance(seconds) {
      let rest = seconds;
      while (at < actions.length) {
        rest = (actions[at] as Action).advance(rest);
        // A step may have called off the whole tween: then none of those after it runs.
        if (rest < 0 || whole.isOver) return -1;
        at += 1;
        actions[at]?.begin();
      }
      return rest;
    },
  };
};

export const together = (actions: readonly Action[]): Action => {
  let left: Action[] = [];
  return {
    begin() {
      left = actions.slice();
      for (const action of actions) action.begin();
    },
    advance(seconds) {
      let rest = seconds;
      left = left.filter((action) => {
        const unused = action.advance(seconds);
        if (unused >= 0) rest = Math.min(rest, unused);
        return unused < 0;
      });
      return left.length ? -1 : rest;
    },
  };
};

export const again = (action: Action, times: number): Action => {
  let round = 0;
  return {
    begin() {
      round = 0;
      action.begin();
    },
    advance(seconds) {
      let rest = seconds;
      while (round < times) {
        const unused = action.advance(rest);
        if (unused < 0) return -1;
        round += 1;
        if (round < times) action.begin();
        // A round that takes no time must not turn for ever within one step.
        if (unused >= rest && times === Number.POSITIVE_INFINITY) return -1;
        rest = unused;
      }
      return rest;
    },
  };
};
