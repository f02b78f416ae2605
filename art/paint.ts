import { circleMeetsPolygon, type Point } from 'engine';
import { addPath, eachTag, type Matrix, type Pen, type Tag } from './measure';
import type { Svg } from './svg';

/** One painted surface or line of a drawing: its corners, and how far it reaches beyond them. What a line goes around belongs to it. */
export interface Outline {
  readonly corners: Point[];
  readonly rim: number;
}

/** Less paint than this is a shadow or a shine. */
const SOLID = 0.5;
const FAINT = ['fill-opacity', 'stroke-opacity', 'opacity'];
/** A group without paint only leaves it to what stands in it, as all props do. */
const isBare = ({ name, attributes: a }: Tag): boolean => name !== 'g' && a.fill === 'none' && !a.stroke;
const isSolid = (tag: Tag): boolean =>
  FAINT.every((name) => Number(tag.attributes[name] ?? 1) >= SOLID) && tag.attributes.fill !== 'url(#ground)' && !isBare(tag);

/** Collects the corners of the lines that it follows, one outline for each. */
class Tracer implements Pen {
  readonly lines: Point[][] = [];
  constructor(private readonly place: Matrix) {}

  lift(): void {
    this.lines.push([]);
  }
  add(x: number, y: number): void {
    const [a, b, c, d, e, f] = this.place;
    this.lines.at(-1)?.push({ x: a * x + c * y + e, y: b * x + d * y + f });
  }
}

const ROUND = Array.from({ length: 16 }, (_, i) => (i * Math.PI) / 8);
const trace = (pen: Pen, { name, attributes: a }: Tag): void => {
  if (name === 'path') addPath(pen, a.d ?? '');
  const [x, y] = [Number(a.x ?? a.cx ?? 0), Number(a.y ?? a.cy ?? 0)];
  if (name === 'rect') {
    const [right, foot] = [x + Number(a.width), y + Number(a.height)];
    pen.lift();
    for (const [px, py] of [
      [x, y],
      [right, y],
      [right, foot],
      [x, foot],
    ] as const)
      pen.add(px, py);
  }
  if (name === 'ellipse' || name === 'circle') {
    const [rx, ry] = [Number(a.rx ?? a.r), Number(a.ry ?? a.r)];
    pen.lift();
    for (const turn of ROUND) pen.add(x + rx * Math.cos(turn), y + ry * Math.sin(turn));
  }
};

/** What only cuts or hides something else. */
const UNSEEN: ReadonlySet<string> = new Set(['clipPath', 'mask']);

/** All that is painted in a drawing. */
export const outlinesOf = (svg: Svg): Outline[] => {
  const found: Outline[] = [];
  /** How deep the group lies that can't be seen. */
  let unseen = Infinity;
  eachTag(svg, (tag) => {
    if (tag.depth <= unseen) unseen = UNSEEN.has(tag.name) || !isSolid(tag) ? tag.depth : Infinity;
    if (unseen < Infinity) return;
    const [a, b, c, d] = tag.place;
    const tracer = new Tracer(tag.place);
    trace(tracer, tag);
    const rim = tag.attributes.stroke ? (Number(tag.attributes['stroke-width'] ?? 1) / 2) * Math.sqrt(Math.abs(a * d - b * c)) : 0;
    for (const corners of tracer.lines) found.push({ corners, rim });
  });
  return found;
};

/** Does a drawing show something within so far around a point? */
export const isPaintedAt = (outlines: readonly Outline[], at: Point, around: number): boolean =>
  outlines.some(({ corners, rim }) => circleMeetsPolygon(at, rim + around, corners));
