import { Component, distance, game, type Node, type Point, register } from 'engine';

/** Canvas units that a finger rubs for each tickle: a quick hand is about as good as a drumming thumb. */
const STROKE = 240;

interface Finger {
  readonly from: Node | null;
  at: Point;
  way: number;
  hasRubbed: boolean;
}

/**
 * Its node hears "rubbed" with each stroke, wherever the finger came down: with a tool that is brought along, too.
 * What is only brought to it and let go there has rubbed it once.
 */
export class Rubbed extends Component {
  private readonly fingers = new Map<number, Finger>();

  override enable(): void {
    const { everywhere } = game.touches;
    everywhere.on('start', this.begin, this);
    everywhere.on('move', this.rub, this);
    everywhere.on('end', this.end, this);
  }
  override disable(): void {
    const { everywhere } = game.touches;
    everywhere.off('start', this.begin, this);
    everywhere.off('move', this.rub, this);
    everywhere.off('end', this.end, this);
    this.fingers.clear();
  }
  private begin(at: Point, id: number): void {
    this.fingers.set(id, { from: game.touches.under(at), at, way: 0, hasRubbed: false });
  }
  private rub(point: Point, id: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    if (this.isUnder(point)) finger.way += distance(finger.at, point);
    finger.at = point;
    if (finger.way < STROKE) return;
    finger.way = 0;
    finger.hasRubbed = true;
    this.node.emit('rubbed', finger.from);
  }
  private end(point: Point, id: number): void {
    const finger = this.fingers.get(id);
    this.fingers.delete(id);
    if (!finger || finger.hasRubbed || finger.from?.lineage.includes(this.node)) return;
    if (this.isUnder(point)) this.node.emit('rubbed', finger.from);
  }
  private isUnder(point: Point): boolean {
    return game.touches.under(point)?.lineage.includes(this.node) ?? false;
  }
}
register({ Rubbed });
