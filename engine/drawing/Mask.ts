import { Component } from '../Component';
import { around, type Box, distance, holds, type Point } from '../geometry';
import { ellipse, type Outline, rectangle, stroke } from './outlines';

/** The way of a finger. */
interface Stroke {
  readonly from: Point;
  readonly to: Point;
  readonly radius: number;
  readonly form: Outline;
}

/**
 * Cuts its node and all below it: to the node's rectangle, which cuts touches as well, or to forms that are drawn while the game runs.
 * `mask.clear().circle(0, 0, 80)`
 */
export class Mask extends Component {
  /** Only what is drawn here is to be seen, or with `inverted` all but that. */
  by: 'rectangle' | 'forms' = 'rectangle';
  inverted = false;
  forms: readonly Outline[] = [];
  private last: Stroke | null = null;

  override enable(): void {
    if (this.by === 'rectangle') this.node.clips ??= this.holds;
    this.node.window = this.inverted ? null : () => this.view;
    this.node.redraw();
  }
  override disable(): void {
    if (this.node.clips === this.holds) this.node.clips = null;
    this.node.window = null;
    this.node.redraw();
  }

  clear(): this {
    return this.draw([]);
  }
  /** From the node's anchor, like all forms. */
  circle(x: number, y: number, radius: number): this {
    return this.draw([...this.forms, ellipse(x, y, radius)]);
  }
  /** By its lower left corner. */
  rectangle(x: number, y: number, width: number, height: number): this {
    return this.draw([...this.forms, rectangle(x, y, width, height)]);
  }
  polygon(points: readonly Point[]): this {
    return this.draw([...this.forms, points]);
  }
  /** Wipes from one point to the next, as wide as two radii. Strokes that go on where the last one ended leave no gap. */
  stroke(from: Point, to: Point, radius: number): this {
    const { forms, last } = this;
    const goesOn = last !== null && last.form === forms.at(-1) && last.radius === radius && distance(last.to, from) === 0;
    // Tiny steps of a slow finger are one stroke: thousands of them would only cost time.
    const isLonger = goesOn && distance(last.from, to) < radius / 2;
    const start = isLonger ? last.from : from;
    const form = stroke(start, to, radius);
    this.last = { from: start, to, radius, form };
    return this.draw([...(isLonger ? forms.slice(0, -1) : forms), form]);
  }

  /** The rectangle around all that is seen through it. */
  protected get view(): Box {
    if (this.by === 'rectangle') return this.node.rect;
    return this.forms.length ? around(this.forms.flat()) : { x: 0, y: 0, width: 0, height: 0 };
  }
  private draw(forms: readonly Outline[]): this {
    this.forms = forms;
    this.node.redraw();
    return this;
  }
  private readonly holds = (point: Point): boolean => holds(this.node.rect, point);
}
