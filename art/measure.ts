/** Reads drawn SVG text: where its tags lie, and how large a texture it needs. */
import type { Svg } from './svg';

export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  /** Where something is written on it. */
  readonly words?: readonly Frame[];
}

/** Across and down of the new x and y axis, then the shift. */
export type Matrix = readonly [number, number, number, number, number, number];
export const STILL: Matrix = [1, 0, 0, 1, 0, 0];
const times = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

const STEP = /(\w+)\(([^)]*)\)/g;
const NUMBER = /-?\d*\.?\d+(?:e-?\d+)?/g;
const numbers = (text: string): number[] => (text.match(NUMBER) ?? []).map(Number);

const about = (m: Matrix, x: number, y: number, turn: Matrix): Matrix => times(times(times(m, [1, 0, 0, 1, x, y]), turn), [1, 0, 0, 1, -x, -y]);

/** The place of what stands in a group with this transform. */
export const moved = (from: Matrix, transform: string | undefined): Matrix => {
  if (!transform) return from;
  let m = from;
  for (const [, name, args = ''] of transform.matchAll(STEP)) {
    const [a = 0, b, c = 0] = numbers(args);
    const r = (a * Math.PI) / 180;
    if (name === 'translate') m = times(m, [1, 0, 0, 1, a, b ?? 0]);
    if (name === 'scale') m = times(m, [a, 0, 0, b ?? a, 0, 0]);
    if (name === 'rotate') m = about(m, b ?? 0, c, [Math.cos(r), Math.sin(r), -Math.sin(r), Math.cos(r), 0, 0]);
  }
  return m;
};

export interface Tag {
  readonly name: string;
  readonly attributes: Readonly<Record<string, string | undefined>>;
  readonly place: Matrix;
  /** How many groups it stands in. */
  readonly depth: number;
  /** Text up to the next tag. */
  readonly text: string;
}

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>([^<]*)/g;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;
const attributesOf = (text: string): Record<string, string> => {
  const found: Record<string, string> = {};
  for (const [, name = '', value = ''] of text.matchAll(ATTRIBUTE)) found[name] = value;
  return found;
};
const GROUPS: ReadonlySet<string> = new Set(['g', 'clipPath', 'mask']);

export const eachTag = (svg: Svg, show: (tag: Tag) => void): void => {
  const places: Matrix[] = [];
  for (const [, close, name = '', rest = '', self, text = ''] of svg.matchAll(TAG)) {
    if (close) {
      if (GROUPS.has(name)) places.pop();
      continue;
    }
    const attributes = attributesOf(rest);
    const place = moved(places.at(-1) ?? STILL, attributes.transform);
    show({ name, attributes, place, depth: places.length, text });
    if (GROUPS.has(name) && !self) places.push(place);
  }
};

/** Goes from point to point; `lift` before it begins a new line. */
export interface Pen {
  add(x: number, y: number): void;
  lift(): void;
}

/** A box that grows around points. */
class Box implements Pen {
  private left = Infinity;
  private top = Infinity;
  private right = -Infinity;
  private bottom = -Infinity;
  place = STILL;
  rim = 0;

  add(px: number, py: number): void {
    const m = this.place;
    const x = m[0] * px + m[2] * py + m[4];
    const y = m[1] * px + m[3] * py + m[5];
    this.left = Math.min(this.left, x - this.rim);
    this.right = Math.max(this.right, x + this.rim);
    this.top = Math.min(this.top, y - this.rim);
    this.bottom = Math.max(this.bottom, y + this.rim);
  }

  lift(): void {
    // One box holds all lines.
  }

  corners(x: number, y: number, w: number, h: number): void {
    this.add(x, y);
    this.add(x + w, y);
    this.add(x, y + h);
    this.add(x + w, y + h);
  }

  /** Takes in another box, as far as it lies within an outline. */
  join(other: Box, outline: Box = other): void {
    const [left, top] = [Math.max(other.left, outline.left), Math.max(other.top, outline.top)];
    const [right, bottom] = [Math.min(other.right, outline.right), Math.min(other.bottom, outline.bottom)];
    if (left > right || top > bottom) return;
    this.left = Math.min(this.left, left);
    this.right = Math.max(this.right, right);
    this.top = Math.min(this.top, top);
    this.bottom = Math.max(this.bottom, bottom);
  }

  get frame(): Frame {
    const { left: x, top: y, right, bottom } = this;
    return x > right ? { x: 0, y: 0, w: 0, h: 0 } : { x, y, w: right - x, h: bottom - y };
  }
}

/** A command or a number; the letter e belongs to a number. */
const WORD = /[a-df-z]|-?\d*\.?\d+(?:e-?\d+)?/gi;
const ARGUMENTS: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7 };

/** Goes along a path; of curves it adds what surely holds them, hardly more. Everything drawn passes here, so it makes no lists on its way. */
export const addPath = (pen: Pen, d: string): void => {
  const words = d.match(WORD) ?? [];
  let [x, y, startX, startY] = [0, 0, 0, 0];
  // The last control point, mirrored: smooth curves go on from there.
  let [nextX, nextY] = [0, 0];
  let [kind, isRelative, isStart] = ['M', false, true];
  for (let i = 0; i < words.length; ) {
    const word = words[i] as string;
    if (word > '@') {
      kind = word.toUpperCase();
      isRelative = word !== kind;
      isStart = kind === 'M';
      if (kind === 'Z') [x, y] = [startX, startY];
      i += 1;
      continue;
    }
    const size = ARGUMENTS[kind] ?? 1;
    const [fromX, fromY] = [x, y];
    const ox = isRelative ? x : 0;
    const oy = isRelative ? y : 0;
    const end = i + size - 1;
    if (kind !== 'V') x = ox + Number(words[kind === 'H' ? end : end - 1]);
    if (kind !== 'H') y = oy + Number(words[end]);
    let [cx, cy] = [x, y];
    if (kind === 'A') addArc(pen, fromX, fromY, x, y, words.slice(i, i + 5).map(Number));
    if (kind === 'Q' || kind === 'T') {
      cx = kind === 'Q' ? ox + Number(words[i]) : nextX;
      cy = kind === 'Q' ? oy + Number(words[i + 1]) : nextY;
      pen.add((fromX + cx) / 2, (fromY + cy) / 2);
      pen.add((x + cx) / 2, (y + cy) / 2);
    }
    if (kind === 'C' || kind === 'S') {
      const bx = kind === 'C' ? ox + Number(words[i]) : nextX;
      const by = kind === 'C' ? oy + Number(words[i + 1]) : nextY;
      cx = ox + Number(words[end - 3]);
      cy = oy + Number(words[end - 2]);
      pen.add((fromX + bx) / 2, (fromY + by) / 2);
      pen.add((fromX + 2 * bx + cx) / 4, (fromY + 2 * by + cy) / 4);
      pen.add((bx + 2 * cx + x) / 4, (by + 2 * cy + y) / 4);
      pen.add((cx + x) / 2, (cy + y) / 2);
    }
    if (isStart) pen.lift();
    pen.add(x, y);
    nextX = 2 * x - cx;
    nextY = 2 * y - cy;
    if (isStart) [startX, startY] = [x, y];
    isStart = false;
    i += size;
  }
};

/** Some points on an upright elliptic arc. */
const addArc = (pen: Pen, x0: number, y0: number, x1: number, y1: number, [rx = 1, ry = 1, , large = 0, sweep = 0]: number[]): void => {
  // Without a width or a height it is a straight line.
  if (!rx || !ry) return;
  // On the unit circle, the middle lies off the chord by what Pythagoras leaves.
  const [ax, ay] = [x0 / rx, y0 / ry];
  const [dx, dy] = [x1 / rx - ax, y1 / ry - ay];
  const chord = Math.hypot(dx, dy) || 1;
  const grow = Math.max(1, chord / 2);
  const off = Math.sqrt(Math.max(0, grow * grow - (chord * chord) / 4)) * (large === sweep ? -1 : 1);
  const mx = ax + dx / 2 - (dy / chord) * off;
  const my = ay + dy / 2 + (dx / chord) * off;
  const start = Math.atan2(ay - my, ax - mx);
  const full = Math.PI * 2;
  const turn = Math.atan2(ay + dy - my, ax + dx - mx) - start;
  const arc = sweep ? (turn + full) % full : -((full - turn) % full);
  for (let i = 0; i <= 12; i++) pen.add((mx + Math.cos(start + (arc * i) / 12) * grow) * rx, (my + Math.sin(start + (arc * i) / 12) * grow) * ry);
};

const addShape = (box: Box, { name, attributes: a, place }: Tag): void => {
  const [rx, ry] = [Number(a.rx ?? a.r ?? 0), Number(a.ry ?? a.r ?? 0)];
  box.place = place;
  box.rim = a.stroke ? (Number(a['stroke-width'] ?? 1) / 2) * Math.sqrt(Math.abs(place[0] * place[3] - place[1] * place[2])) : 0;
  if (name === 'path') addPath(box, a.d ?? '');
  if (name === 'ellipse' || name === 'circle') box.corners(Number(a.cx ?? 0) - rx, Number(a.cy ?? 0) - ry, 2 * rx, 2 * ry);
  if (name === 'rect') box.corners(Number(a.x ?? 0), Number(a.y ?? 0), Number(a.width), Number(a.height));
};

/** Letters go from step to step, and no other outline begins so. */
const isWritten = ({ name, attributes }: Tag): boolean => name === 'path' && !!attributes.d?.startsWith('M0 0m');

/** The box around a drawing, and around each of its words. */
export const measure = (svg: Svg): Frame => {
  const whole = new Box();
  const words: Box[] = [];
  const open = [{ box: whole, depth: 0, done: (): unknown => null }];
  const closeTo = (depth: number): void => {
    while ((open.at(-1)?.depth ?? 0) > depth) open.pop()?.done();
  };
  // Equal names may stand for several outlines: the one that was given last counts. Some drawings give theirs after its use.
  const outlines = new Map<string, Box>();
  eachTag(svg, (tag) => {
    closeTo(tag.depth);
    const around = open.at(-1)?.box ?? whole;
    const box = new Box();
    const inside = { box, depth: tag.depth + 1 };
    const { id = '', 'clip-path': cut } = tag.attributes;
    if (tag.name === 'clipPath') open.push({ ...inside, done: () => outlines.set(id, box) });
    else if (cut) {
      const edge = outlines.get(cut.slice('url(#'.length, -1));
      open.push({ ...inside, done: () => around.join(box, edge) });
    } else if (isWritten(tag)) {
      addShape(box, tag);
      around.join(box);
      words.push(box);
    } else addShape(around, tag);
  });
  closeTo(0);
  return words.length ? { ...whole.frame, words: words.map(({ frame }) => frame) } : whole.frame;
};
