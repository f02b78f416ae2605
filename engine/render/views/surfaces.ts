import type { Surface } from '../patches';

/* How pictures lie on a node: points with y down, and where each lies on the picture, 0 to 1. */

/** A rectangle with y down. */
export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}

type Span = readonly [from: number, to: number];

/** Triangles for a number of things in a row; the same list for the same number, so that nobody takes it for a change. */
export const indicesOf = (triangles: (i: number) => readonly number[]) => {
  const lists: number[][] = [];
  return (count: number): readonly number[] => {
    lists[count] ??= Array.from({ length: count }, (_, i) => triangles(i)).flat();
    return lists[count];
  };
};
/** Points by fours. */
export const quadIndices = indicesOf((i) => [0, 1, 2, 0, 2, 3].map((corner) => 4 * i + corner));
/** Around the first point. */
const fanIndices = indicesOf((i) => [0, i + 1, i + 2]);

/** Adds an upright rectangle. */
export const addQuad = ({ positions, uvs }: Surface, [x0, x1]: Span, [y0, y1]: Span, [u0, u1]: Span, [v0, v1]: Span): void => {
  positions.push(x0, y0, x1, y0, x1, y1, x0, y1);
  uvs.push(u0, v0, u1, v0, u1, v1, u0, v1);
};

const WHOLE: Span = [0, 1];
const along = (from: number, length: number, [start, end]: Span): Span => [from + start * length, from + end * length];

/** A part of the picture in its place; all of it without further words. */
export const part = ({ x, y, w, h }: Frame, across = WHOLE, down = WHOLE): Surface => {
  const surface = { positions: [], uvs: [], indices: quadIndices(1) };
  addQuad(surface, along(x, w, across), along(y, h, down), across, down);
  return surface;
};

const clamped = (share: number): number => Math.min(1, Math.max(0, share));
const span = (start: number, range: number): Span => [clamped(Math.min(start, start + range)), clamped(Math.max(start, start + range))];

/** From one side; a negative range goes the other way. */
export const filled = (frame: Frame, from: 'left' | 'bottom', start: number, range: number): Surface => {
  const [low, high] = span(start, range);
  return from === 'left' ? part(frame, [low, high]) : part(frame, WHOLE, [1 - high, 1 - low]);
};

const TURN = Math.PI * 2;

/** A slice around the middle, counter-clockwise from the right. */
export const slice = ({ x, y, w, h }: Frame, start: number, range: number): Surface => {
  const from = Math.min(start, start + range) * TURN;
  const to = from + Math.min(1, Math.abs(range)) * TURN;
  const corner = Math.atan2(h, w);
  const corners = [corner, Math.PI - corner, Math.PI + corner, TURN - corner];
  // The rectangle's own corners that lie in the slice, whichever turn it begins on.
  const turns = [Math.floor(from / TURN), Math.floor(from / TURN) + 1];
  const between = turns.flatMap((turn) => corners.map((angle) => angle + turn * TURN)).filter((angle) => angle > from && angle < to);
  const surface = { positions: [x + w / 2, y + h / 2], uvs: [0.5, 0.5], indices: fanIndices(between.length + 1) };
  for (const angle of [from, ...between, to]) {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const reach = Math.min(w / 2 / Math.max(Math.abs(cos), 1e-9), h / 2 / Math.max(Math.abs(sin), 1e-9));
    surface.positions.push(x + w / 2 + cos * reach, y + h / 2 - sin * reach);
    surface.uvs.push(0.5 + (cos * reach) / w, 0.5 - (sin * reach) / h);
  }
  return surface;
};

/** Three spans: two borders that keep their width, and what is stretched between them. */
const spans = (from: number, length: number, picture: number, near: number, far: number): [place: Span, share: Span][] => {
  // Borders that don't fit get narrower together.
  const squeeze = Math.min(1, length / Math.max(near + far, 1e-9));
  const places = [from, from + near * squeeze, from + length - far * squeeze, from + length];
  const shares = [0, near / picture, 1 - far / picture, 1];
  return [0, 1, 2].map((i) => [places.slice(i, i + 2) as unknown as Span, shares.slice(i, i + 2) as unknown as Span]);
};

/** Stretched, but for its borders: left, top, right and bottom, in units of the picture. */
export const sliced = (frame: Frame, picture: Frame, [left, top, right, bottom]: readonly [number, number, number, number]): Surface => {
  const surface = { positions: [], uvs: [], indices: quadIndices(9) };
  for (const [ys, vs] of spans(frame.y, frame.h, picture.h, top, bottom)) {
    for (const [xs, us] of spans(frame.x, frame.w, picture.w, left, right)) addQuad(surface, xs, ys, us, vs);
  }
  return surface;
};

const tiles = (from: number, length: number, size: number, rim: number): [place: Span, share: Span][] =>
  Array.from({ length: Math.ceil(length / size - 1e-6) }, (_, i) => {
    const end = Math.min(size, length - i * size);
    return [
      [from + i * size, from + i * size + end],
      [rim / size, Math.min(end, size - rim) / size],
    ];
  });

/** Repeated from the upper left corner; `rim` is half a pixel, so that no tile shows what lies beside it on the sheet. */
export const tiled = (frame: Frame, picture: Frame, rim: number): Surface => {
  const rows = tiles(frame.y, frame.h, picture.h, rim);
  const columns = tiles(frame.x, frame.w, picture.w, rim);
  const surface = { positions: [], uvs: [], indices: quadIndices(rows.length * columns.length) };
  for (const [ys, vs] of rows) for (const [xs, us] of columns) addQuad(surface, xs, ys, us, vs);
  return surface;
};
