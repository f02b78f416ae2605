import { Component } from '../Component';
import { holds, type Point } from '../geometry';
import type { Picture } from './Picture';

/** A component that puts something on the screen. In markup it brings its own node; a node has one at most. */
export abstract class Drawing extends Component {
  static readonly ownsNode = true as const;

  /** Only all first values together tell what they mean, such as a size. */
  override filled(): void {
    for (const key of Object.keys(this)) if (key.startsWith('_')) this.changed(key.slice(1));
  }

  /** Pictures that it will show when its node is shown: they are drawn before that. */
  get pictures(): readonly Picture[] {
    return [];
  }
  /** Does it show something within so far around a point of its node? */
  isSeenAt(local: Point, _around: number): boolean {
    return holds(this.node.rect, local);
  }
  /** One of its drawn fields has a new value. */
  changed(_field: string): void {}
}

/**
 * Gives a drawing its fields, with their usual values; setting one has the node drawn again.
 * The class itself only declares them.
 */
export const redrawn = <D extends Drawing, F extends Partial<D>>(kind: new () => D, usual: F): void => {
  for (const [key, value] of Object.entries(usual)) {
    const kept = `_${key}`;
    Object.defineProperty(kind.prototype, kept, { value, writable: true });
    Object.defineProperty(kind.prototype, key, {
      get(this: Record<string, unknown>) {
        return this[kept];
      },
      set(this: D & Record<string, unknown>, next: unknown) {
        if (next === this[kept]) return;
        (this as Record<string, unknown>)[kept] = next;
        this.node?.redraw();
        if (this.life.filled) this.changed(key);
      },
    });
  }
};
