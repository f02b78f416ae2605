import { Component, distance, link, Mask, type Node, type Point } from 'engine';
import { SpotCom } from 'kits/find/entities';

/**
 * Through its node another picture is seen: a layer that lies over the first one and is cut to the lens, whichever of them moves.
 * What is to be found in that layer can be tapped while it is in view. The node hears "update_graphics" whenever the view has changed.
 */
export class Lens extends Component {
  shows = link();
  form: 'circle' | 'rectangle' = 'circle';
  /** In a hand it shows nothing before something has moved. */
  isHeld = false;
  /** Around what has been found the other picture stays to be seen, so far. */
  keeps = 0;
  private seen = '';
  private spots: readonly SpotCom[] = [];
  private isOn = false;

  override load(): void {
    this.shows.attach(Mask, { by: 'forms' });
    this.shows.clips = (point) => this.isOn && this.holds(point);
  }
  override start(): void {
    this.spots = this.shows.all(SpotCom);
    for (const spot of this.spots) spot.enabled = false;
    if (this.isHeld) this.seen = this.view;
  }
  override lateUpdate(): void {
    if (this.seen !== this.view) this.updateGraphics();
  }

  updateGraphics(): void {
    if (!this.node.isActiveInTree) return;
    this.isOn = true;
    this.seen = this.view;
    this.draw(this.shows.the(Mask).clear());
    for (const spot of this.spots) if (!spot.isFind) spot.enabled = this.reveals(spot.node);
    this.node.emit('update_graphics', this);
  }
  private draw(mask: Mask): void {
    const { x, y } = this.middle;
    const { width, height } = this.node;
    if (this.form === 'circle') mask.circle(x, y, this.radius);
    else mask.rectangle(x - width / 2, y - height / 2, width, height);
    if (!this.keeps) return;
    for (const spot of this.spots) {
      const at = spot.node.placeIn(this.shows);
      if (spot.isFind) mask.circle(at.x, at.y, this.keeps);
    }
  }

  /** What could be found there by a tap now. */
  under(point: Point): Node | null {
    if (!this.holds(this.shows.toLocal(point))) return null;
    return this.spots.find(({ enabled, isFind, node }) => enabled && !isFind && node.isActiveInTree && node.holds(point))?.node ?? null;
  }

  private get middle(): Point {
    return this.node.placeIn(this.shows);
  }
  private get radius(): number {
    return this.node.width / 2;
  }
  /** All that its picture depends on. */
  private get view(): string {
    const { x, y } = this.middle;
    return `${x.toFixed(1)} ${y.toFixed(1)} ${this.spots.filter(({ isFind }) => isFind).length}`;
  }
  /** Whatever can be seen of a thing will do. */
  private reveals(node: Node): boolean {
    const { x, y, width, height } = node.worldBox();
    const at = this.node.toWorld();
    const nearest = { x: Math.max(x, Math.min(at.x, x + width)), y: Math.max(y, Math.min(at.y, y + height)) };
    return this.holds(this.shows.toLocal(nearest));
  }
  /** Is a point of the layer in view? */
  private holds(point: Point): boolean {
    const { x, y } = this.middle;
    if (this.form === 'circle') return distance(point, { x, y }) <= this.radius;
    return Math.abs(point.x - x) <= this.node.width / 2 && Math.abs(point.y - y) <= this.node.height / 2;
  }
}
