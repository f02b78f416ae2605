import { type Action, again, further, instantly, inTurn, over, together, towards } from './actions';
import { Component } from './Component';
import { type Easing, type EasingName, easingOf } from './easing';
import { Node } from './Node';
import { guarded, report } from './problems';
import { standsStill } from './standstill';

/** Which number fields of a thing can be tweened. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** The steps of a tween, one after the other. */
export class Steps<T extends object> {
  isOver = false;
  protected readonly actions: Action[] = [];
  constructor(
    protected readonly target: T,
    private readonly whole: { readonly isOver: boolean } | null = null,
  ) {}

  /** Moves number fields to these values; `color` goes through its channels. */
  to(seconds: number, values: Numbers<T>, ease: EasingName | Easing = 'linear'): this {
    return this.push(towards(this.target, seconds, values, easingOf(ease)));
  }
  /** Changes number fields by these amounts. */
  by(seconds: number, values: Numbers<T>, ease: EasingName | Easing = 'linear'): this {
    return this.push(further(this.target, seconds, values, easingOf(ease)));
  }
  delay(seconds: number): this {
    return this.push(
      over(
        seconds,
        (k) => k,
        () => {},
        () => {},
      ),
    );
  }
  set(values: Partial<T>): this {
    return this.push(instantly(() => Object.assign(this.target, values)));
  }
  call(run: () => void): this {
    return this.push(instantly(() => guarded(this.target, 'tween', run)));
  }
  /** Calls `show` every step with a number from 0 to 1, for whatever no field can say. */
  run(seconds: number, show: (k: number) => void, ease: EasingName | Easing = 'linear'): this {
    return this.push(over(seconds, easingOf(ease), () => {}, show));
  }
  /** Several rows of steps at the same time; goes on when the longest is done. */
  parallel(...rows: ((steps: Steps<T>) => unknown)[]): this {
    return this.push(together(rows.map((row) => this.inner(row))));
  }
  repeat(times: number, row: (steps: Steps<T>) => unknown): this {
    return this.push(again(this.inner(row), times));
  }
  forever(row: (steps: Steps<T>) => unknown): this {
    return this.repeat(Number.POSITIVE_INFINITY, row);
  }

  private inner(row: (steps: Steps<T>) => unknown): Action {
    const steps = new Steps(this.target, this.whole ?? this);
    row(steps);
    return steps.all();
  }
  protected all(): Action {
    return inTurn(this.actions, this.whole ?? this);
  }
  private push(action: Action): this {
    this.actions.push(action);
    return this;
  }
}

/** Begins in the next step; paused while its node is hidden, gone with it. */
export class Tween<T extends object = object> extends Steps<T> {
  isPaused = false;
  /** Held, because its node was hidden while it ran. */
  isHeld = false;
  label = '';
  /** The node or object that it lives and ends with. */
  owner: object = this.target;
  private action: Action | null = null;
  private settle: (() => void)[] = [];

  /** Settles at the end; never, if the tween is stopped or its node goes. */
  get done(): Promise<void> {
    return new Promise((resolve) => {
      if (this.isOver && this.action) resolve();
      else this.settle.push(resolve);
    });
  }
  /** Marks the tween, so that it can be stopped alone. */
  tag(label: string): this {
    this.label = label;
    return this;
  }
  stop(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.action = null;
  }
  advance(seconds: number): void {
    if (this.isPaused || this.isHeld || this.isOver || (this.owner instanceof Node && standsStill(this.owner))) return;
    if (!this.action) {
      this.action = this.all();
      this.action.begin();
    }
    if (this.action.advance(seconds) < 0 || this.isOver) return;
    this.isOver = true;
    // Whoever waits goes on after this step: by then the node may be gone.
    if (this.settle.length) queueMicrotask(() => this.tell());
  }
  private tell(): void {
    if (this.owner instanceof Node && !this.owner.isAlive) return;
    for (const resolve of this.settle) resolve();
  }
}

let all: Tween[] = [];
const byOwner = new Map<object, Set<Tween>>();

const ownerOf = (target: object): object => (target instanceof Component ? target.node : target);

/**
 * Starts a tween on any object: `tween(node).to(0.3, { x: 100 }, 'backOut')`. `await tween(…)….done` waits for it.
 * What is neither node nor component names a node to live with.
 */
export const tween = <T extends object>(target: T, owner: Node | Component = target as never): Tween<T> => {
  const made = new Tween(target);
  const key = ownerOf(owner);
  made.owner = key;
  all.push(made as unknown as Tween);
  byOwner.set(key, (byOwner.get(key) ?? new Set()).add(made as unknown as Tween));
  if (key instanceof Node && !key.isAlive) made.stop();
  return made;
};

const of = (target: object, label?: string): Tween[] =>
  [...(byOwner.get(ownerOf(target)) ?? [])].filter((t) => !t.isOver && (label === undefined || t.label === label));

/** Stops all tweens of a node (its components' included) or of a plain object. */
export const stopTweens = (target: object, label?: string): void => {
  for (const one of of(target, label)) one.stop();
};
export const pauseTweens = (target: object): void => {
  for (const one of of(target)) one.isPaused = true;
};
export const resumeTweens = (target: object): void => {
  for (const one of of(target)) one.isPaused = false;
};
export const isTweening = (target: object, label?: string): boolean => of(target, label).length > 0;

/** Nodes and plain objects that are being tweened. */
export const tweenOwners = (): object[] => [...byOwner].flatMap(([owner, tweens]) => ([...tweens].some((one) => !one.isOver) ? owner : []));

/** Hidden nodes hold what runs at that moment; what is started later runs. */
export const holdTweens = (node: Node, isHeld: boolean): void => {
  if (byOwner.has(node)) for (const one of of(node)) one.isHeld = isHeld;
};
export const endTweens = (node: Node): void => {
  if (!byOwner.has(node)) return;
  stopTweens(node);
  byOwner.delete(node);
};

export const runTweens = (seconds: number): void => {
  const now = all;
  all = [];
  for (const one of now) {
    try {
      one.advance(seconds);
    } catch (error) {
      report(one.owner, 'tween', error);
      one.stop();
    }
  }
  for (const one of now) if (one.isOver) forget(one);
  all = [...now.filter((one) => !one.isOver), ...all];
};

const forget = (over: Tween): void => {
  const others = byOwner.get(over.owner);
  others?.delete(over);
  if (others?.size === 0) byOwner.delete(over.owner);
};

export const clearTweens = (): void => {
  for (const one of all) one.stop();
  all = [];
  byOwner.clear();
};
