import type { Listeners } from './Listeners';
import type { Node } from './Node';
import { timers } from './Timers';

// biome-ignore lint/suspicious/noExplicitAny: a component class is used by what it makes, never by its constructor's arguments
export type ComponentClass<C extends Component = Component> = (abstract new (...args: any[]) => C) & { readonly ownsNode?: boolean };

/**
 * What makes a node do something. Public fields are set from markup before any hook runs.
 * Hooks: preload, load, enable, start, update, lateUpdate, disable, unload.
 */
export abstract class Component {
  readonly node!: Node;
  /** The listeners that hold handlers of this component, so that these end with it. */
  readonly heard = new Set<Listeners>();
  /** How far its life has come; kept by the node. */
  readonly life = { filled: false, preloaded: false, loaded: false, running: false, started: false, ended: false };
  private isSwitchedOn = true;

  get enabled(): boolean {
    return this.isSwitchedOn;
  }
  set enabled(value: boolean) {
    if (value === this.isSwitchedOn) return;
    this.isSwitchedOn = value;
    this.node?.refresh(this);
  }

  /** Running: switched on, and its node is to be seen. */
  get isRunning(): boolean {
    return this.life.running;
  }
  get isAlive(): boolean {
    return !this.life.ended && this.node.isAlive;
  }

  /** All fields that markup or `attach` give it are set; its node may be hidden, and not yet in the tree. */
  filled(): void {}
  preload(): void {}
  load(): void {}
  enable(): void {}
  start(): void {}
  update(_seconds: number): void {}
  lateUpdate(_seconds: number): void {}
  disable(): void {}
  unload(): void {}

  /** Calls once after a delay; 0 is the next step. The same function again replaces the pending call. */
  once(fn: () => void, seconds = 0): void {
    timers.add(this, fn, seconds, false);
  }
  /** Calls again and again, first after one interval, at most once a step. */
  every(fn: () => void, seconds: number): void {
    timers.add(this, fn, seconds, true);
  }
  cancel(fn: () => void): void {
    timers.cancel(this, fn);
  }
  cancelAll(): void {
    timers.cancelAll(this);
  }
  /** Waits for some time, or for anybody's promise: a sound, a load. It never settles if the component is gone by then. */
  wait(seconds: number): Promise<void>;
  wait<T>(promise: Promise<T>): Promise<T>;
  wait(what: number | Promise<unknown>): Promise<unknown> {
    const end = typeof what === 'number' ? new Promise<void>((resolve) => this.once(resolve, what)) : what;
    return new Promise((resolve, reject) => {
      end.then(
        (value) => this.isAlive && resolve(value),
        (error) => this.isAlive && reject(error),
      );
    });
  }

  /** Takes this component off its node. */
  remove(): void {
    this.node.drop(this);
  }

  toString(): string {
    const name = (this.constructor as { registeredName?: string }).registeredName ?? this.constructor.name;
    return this.node ? `${this.node.path} [${name}]` : name;
  }
}
