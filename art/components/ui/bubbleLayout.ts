import { picture } from 'art/pictures';
import { type Box, distance, holds, type Picture, type Point, pauses, splits, spoken, textWidth } from 'engine';
import { BUBBLES, type BubbleForm, TAIL } from './bubbleShapes';
import type { Body } from './stretched';

export const LEADING = 1.3;
/** How near to the body's corner its tail may leave it. */
const CORNER = 40;
/** How far the tail reaches into the body. */
const ROOT = 14;
/** From words that hang elsewhere a longer tail would cut the picture in two. */
export const LONGEST = 120;
/** How far from the face words may usually go; the tail reaches it all the same. */
const FAR = 210;
const longest = (isElsewhere: boolean): number => (isElsewhere ? LONGEST : FAR);

export interface BubblePlan {
  text: string;
  form: BubbleForm;
  /** It hangs below the tip of its tail. */
  below: boolean;
  /** From the mouth to the edge of the face around it; 0 if the words come from a point. */
  face: number;
  /** Any side will do; else it stands above that point, or below. */
  roams: boolean;
  /** How far from the face it may go then. */
  goes?: number | undefined;
}
/** Height of its letters, and the longest line before they break. */
export interface Setting {
  readonly size: number;
  readonly widest: number;
}
/** A place for the body, seen from the mouth, and by how much one would rather have another. */
export interface Spot extends Point {
  readonly costs: number;
}
type Size = Pick<Body, 'w' | 'h'>;

const between = (low: number, value: number, high: number): number => Math.max(low, Math.min(high, value));

const bodySize = (form: BubbleForm, textW: number, textH: number): Size => {
  const { margin, step = 1 } = BUBBLES[form];
  return { w: Math.max(120, Math.ceil((textW + 2 * margin[0]) / step) * step), h: textH + 2 * margin[1] };
};

const bodies = new Map<string, Picture>();
/** A body that is stretched is drawn once. */
const bodyPicture = (form: BubbleForm, size: Size): { one: Picture; drawn: Size } => {
  const { corner, body } = BUBBLES[form];
  const drawn = corner ? { w: 2 * corner + 16, h: 2 * corner + 16 } : size;
  const name = `${form} ${drawn.w} ${drawn.h}`;
  const one = bodies.get(name) ?? picture(body(drawn.w, drawn.h));
  bodies.set(name, one);
  return { one, drawn };
};

/** A last line that is shorter than this share of the others is a leftover. */
const LEFTOVER = 0.4;

/** How its words break, how large that makes it, and whether one would like to read it so: wide rather than tall, no word left over, and where its first line ends. */
export const measured = ({ text, form }: BubblePlan, { size, widest }: Setting) => {
  const { w: field, lines } = spoken(text, size, widest);
  const { w, h } = bodySize(form, field, lines.length * size * LEADING);
  const { one, drawn } = bodyPicture(form, { w, h });
  const isNeat = h < 0.8 * w && textWidth(lines.at(-1) ?? '', size) > LEFTOVER * field;
  const ends = lines.length < 2 || pauses(lines[0]) ? 'pause' : splits(lines) ? 'word' : 'phrase';
  return {
    field,
    w,
    h,
    isNeat,
    ends,
    one,
    drawn,
    reach: { x: w / 2 + (one.frame.w - drawn.w) / 2, y: h / 2 + (one.frame.h - drawn.h) / 2 },
  } as const;
};

/** In which steps one looks for a free place. */
const STEP = 36;
/** One would rather have it where it usually is, then near, then on the side with more room, and above rather than below. */
const COSTS = { unusual: 1500, near: 30, away: 50, outwards: 600, below: 20000 } as const;

/** Every place around a face, as far as the tail can still tell who speaks. */
const around = (face: number, reach: number, { w, h }: Size, inwards: number, far: number): Spot[] => {
  const spots: Spot[] = [];
  const [across, up] = [1.3 * face + far + w / 2, 1.6 * face + far + h / 2];
  for (let x = -across; x <= across; x += STEP)
    for (let y = -up; y <= up; y += STEP) {
      const dx = Math.max(0, Math.abs(x) - w / 2 - 1.3 * face);
      const dy = Math.max(0, Math.abs(y) - h / 2 - (y > 0 ? 1.9 : 1.1) * face);
      const gap = Math.hypot(dx, dy);
      if (gap > far || !gap) continue;
      const away = Math.max(0, gap - reach);
      const lower = Math.min(1, Math.max(0, -y - 20) / (h + face));
      const costs =
        COSTS.unusual +
        (COSTS.away + away / 2) * away +
        COSTS.near * Math.max(0, reach - gap) +
        COSTS.below * lower +
        (x * inwards < 0 ? COSTS.outwards : 0);
      spots.push({ x, y, costs });
    }
  return spots;
};

/** Where a body of this size may stand; the first place is the best, if nothing is in the way there. */
export const spotsFor = ({ form, below, face, roams, goes = FAR }: BubblePlan, size: Size, inwards: number): Spot[] => {
  const { reach, tail } = BUBBLES[form];
  const { w, h } = size;
  const aside = tail ? Math.max(0, w / 2 - 70) : 0;
  const above = (face ? 2.3 * face - 14 : 0) + reach + h / 2;
  const usual = [inwards, -inwards].map((side, i): Spot => ({ x: side * aside, y: (below ? -1 : 1) * (reach ? above : 0), costs: i * 200 }));
  return roams ? [...usual, ...around(face, reach, size, inwards, goes)] : usual;
};

/** The point of a box that is nearest to another point. */
export const nearest = ({ x, y, width, height }: Box, to: Point): Point => ({ x: between(x, to.x, x + width), y: between(y, to.y, y + height) });

/** Where a tail runs from its body towards the mouth, in small squares; it ends at the edge of the face. */
export const underTail = (body: Box, mouth: Point, face: number, unit: number): Box[] => {
  const root = nearest(body, mouth);
  const [dx, dy] = [mouth.x - root.x, mouth.y - root.y];
  const away = Math.hypot(dx, dy);
  const size = 0.5 * TAIL * unit;
  return [0.25, 0.75, 1.25, 1.75]
    .map((k) => k * TAIL * unit)
    .filter((far) => far < away - face * unit)
    .map((far) => ({ x: root.x + (dx / away) * far - size / 2, y: root.y + (dy / away) * far - size / 2, width: size, height: size }));
};

const gap = (box: Box, to: Point): number => distance(nearest(box, to), to);

/** By how much the end of its tail is nearer to somebody else's head than to the one that speaks. */
export const strays = (body: Box, mouth: Point, face: number, unit: number, heads: readonly Box[], isElsewhere: boolean): number => {
  const root = nearest(body, mouth);
  const away = distance(root, mouth);
  const left = away - face * unit - longest(isElsewhere) * unit;
  if (left <= 0) return 0;
  const k = (longest(isElsewhere) * unit) / away;
  const tip = { x: root.x + k * (mouth.x - root.x), y: root.y + k * (mouth.y - root.y) };
  const to = (isOwn: boolean): number => Math.min(...heads.filter((one) => holds(one, mouth) === isOwn).map((one) => gap(one, tip)));
  return Math.max(0, Math.min(left, to(true)) - to(false));
};

/** Keeps a body within the free part of the screen, both seen from the mouth. */
export const kept = ({ x, y }: Point, reach: Point, free: Box): Point => ({
  x: between(free.x + reach.x, x, free.x + free.width - reach.x),
  y: between(free.y + reach.y, y, free.y + free.height - reach.y),
});

/** The tail grows out of the side of the body that is nearest to the mouth, and points there; it ends at the edge of the face, or when it is long enough. */
export const tailOf = ({ x, y, w, h }: Required<Body>, mouth: Point, face: number, isElsewhere: boolean) => {
  const [a, b] = [Math.max(0, w / 2 - CORNER), Math.max(0, h / 2 - ROOT)];
  const root = { x: between(x - a, mouth.x, x + a), y: between(y - b, mouth.y, y + b) };
  const away = Math.hypot(root.x - mouth.x, root.y - mouth.y) || 1;
  const [dx, dy] = [(root.x - mouth.x) / away, (root.y - mouth.y) / away];
  const edge = face * (dy > 0 ? 1.15 + 0.85 * dy * dy : 1.15 - 0.3 * dy * dy);
  const long = between(ROOT + 20, away - edge, longest(isElsewhere));
  return { x: root.x - dx * long, y: root.y - dy * long, long, angle: (Math.atan2(dy, dx) * 180) / Math.PI - 90 };
};
