import { Component } from '../Component';
import { holds, type Point } from '../geometry';
import { ellipse, type Outline, rectangle } from './outlines';

/**
 * Cuts its node and all below it: to the node's rectangle, which cuts touches as well, or to forms that are drawn while the game runs.
 * `mask.clear().circle(0, 0, 80)`
 */
export class Mask extends Component {
  /** Only what is drawn here is to be seen, or with `inverted` all but that. */
  by: 'rectangle' | 'forms' = 'rectangle';
  inverted = false;
  forms: readonly Outline[] = [];

  override enable(): void {
    if (this.by === 'rectangle') this.node.clips ??= this.holds;
    this.node.redraw();
  }
  override disable(): void {
    if (this.node.clips === this.holds) this.node.clips = null;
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

  private draw(forms: readonly Outline[]): this {
    this.forms = forms;
    this.node.redraw();
    return this;
  }
  private readonly holds = (point: Point): boolean => holds(this.node.rect, point);
}
