/** Points and boxes; y points up. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

/** A rectangle by its lower left corner. */
export interface Box extends Point {
  readonly width: number;
  readonly height: number;
}

/** Touching edges count. */
export const meets = (a: Box, b: Box): boolean => a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** Edges count as inside. */
export const holds = (box: Box, p: Point): boolean => p.x >= box.x && p.x <= box.x + box.width && p.y >= box.y && p.y <= box.y + box.height;

/** What two boxes share, if they do. */
export const shared = (a: Box, b: Box): Box | null => {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.min(a.x + a.width, b.x + b.width) - x;
  const height = Math.min(a.y + a.height, b.y + b.height) - y;
  return width > 0 && height > 0 ? { x, y, width, height } : null;
};
/** The area that two boxes share. */
export const overlap = (a: Box, b: Box): number =>
  Math.max(0, Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x)) *
  Math.max(0, Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y));

export const joined = (a: Box, b: Box): Box => {
  const x = Math.min(a.x, b.x);
  const y = Math.min(a.y, b.y);
  return { x, y, width: Math.max(a.x + a.width, b.x + b.width) - x, height: Math.max(a.y + a.height, b.y + b.height) - y };
};

export const middle = (box: Box): Point => ({ x: box.x + box.width / 2, y: box.y + box.height / 2 });

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** The smallest upright box around some points. */
export const around = (points: readonly Point[]): Box => {
  const xs = points.map((p) => p.x);
  const ys = points.map((p) => p.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
};

const edges = (polygon: readonly Point[]): [Point, Point][] => polygon.map((p, i) => [p, polygon[(i + 1) % polygon.length] ?? p]);

/** Even-odd: a point in a hole of the outline is outside. */
export const insidePolygon = (p: Point, polygon: readonly Point[]): boolean =>
  edges(polygon).filter(([a, b]) => a.y > p.y !== b.y > p.y && p.x < ((b.x - a.x) * (p.y - a.y)) / (b.y - a.y) + a.x).length % 2 === 1;

const toSegment = (p: Point, a: Point, b: Point): number => {
  const length = (b.x - a.x) ** 2 + (b.y - a.y) ** 2;
  const along = length ? Math.min(1, Math.max(0, ((p.x - a.x) * (b.x - a.x) + (p.y - a.y) * (b.y - a.y)) / length)) : 0;
  return distance(p, { x: a.x + along * (b.x - a.x), y: a.y + along * (b.y - a.y) });
};

/** How far off it is; nothing inside. */
export const toPolygon = (p: Point, polygon: readonly Point[]): number =>
  insidePolygon(p, polygon) ? 0 : Math.min(...edges(polygon).map(([a, b]) => toSegment(p, a, b)));

export const circleMeetsPolygon = (centre: Point, radius: number, polygon: readonly Point[]): boolean => toPolygon(centre, polygon) <= radius;

/** A 2D transform: x' = a x + c y + e, y' = b x + d y + f. */
export interface Matrix {
  readonly a: number;
  readonly b: number;
  readonly c: number;
  readonly d: number;
  readonly e: number;
  readonly f: number;
}

export const apply = (m: Matrix, p: Point): Point => ({ x: m.a * p.x + m.c * p.y + m.e, y: m.b * p.x + m.d * p.y + m.f });

/** First `inner`, then `outer`. */
export const combine = (outer: Matrix, inner: Matrix): Matrix => ({
  a: outer.a * inner.a + outer.c * inner.b,
  b: outer.b * inner.a + outer.d * inner.b,
  c: outer.a * inner.c + outer.c * inner.d,
  d: outer.b * inner.c + outer.d * inner.d,
  e: outer.a * inner.e + outer.c * inner.f + outer.e,
  f: outer.b * inner.e + outer.d * inner.f + outer.f,
});

/** The way back. What is squeezed to nothing has none: its points go far away, so that nothing hits it. */
export const unapply = (m: Matrix, p: Point): Point => {
  const det = m.a * m.d - m.b * m.c;
  if (!det) return { x: Number.MAX_VALUE, y: Number.MAX_VALUE };
  const x = p.x - m.e;
  const y = p.y - m.f;
  return { x: (m.d * x - m.c * y) / det, y: (m.a * y - m.b * x) / det };
};

/** The smallest upright box around a box that was turned, moved or stretched. */
export const boxThrough = ({ a, b, c, d, e, f }: Matrix, { x, y, width, height }: Box): Box => ({
  x: a * x + c * y + e + Math.min(0, a * width) + Math.min(0, c * height),
  y: b * x + d * y + f + Math.min(0, b * width) + Math.min(0, d * height),
  width: Math.abs(a * width) + Math.abs(c * height),
  height: Math.abs(b * width) + Math.abs(d * height),
});

/** The transform that leads from `outer` to `inner`; `outer` must have a way back. */
export const within = (outer: Matrix, inner: Matrix): Matrix => {
  const axes = { ...outer, e: 0, f: 0 };
  const [right, up] = [unapply(axes, { x: inner.a, y: inner.b }), unapply(axes, { x: inner.c, y: inner.d })];
  const { x, y } = unapply(outer, { x: inner.e, y: inner.f });
  return { a: right.x, b: right.y, c: up.x, d: up.y, e: x, f: y };
};
