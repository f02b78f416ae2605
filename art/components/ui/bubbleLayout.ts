import { picture } from 'art/pictures';
import { balanced, type Picture } from 'engine';
import { BUBBLES, type BubbleForm } from './bubbleShapes';
import type { Body } from './stretched';

export const LEADING = 1.3;
/** How near to the body's corner its tail may leave it. */
const CORNER = 44;

export interface BubblePlan {
  text: string;
  form: BubbleForm;
  /** It hangs below the tip of its tail. */
  below: boolean;
  /** Longest line before the text breaks. */
  widest: number;
  size: number;
}
/** Free room to both sides of the tip: left is below 0. */
export interface Room {
  readonly left: number;
  readonly right: number;
}

const between = (low: number, value: number, high: number): number => Math.max(low, Math.min(high, value));

const bodySize = (form: BubbleForm, textW: number, textH: number): Body => {
  const { margin, step = 1 } = BUBBLES[form];
  return { w: Math.max(120, Math.ceil((textW + 2 * margin[0]) / step) * step), h: textH + 2 * margin[1] };
};

const bodies = new Map<string, Picture>();
/** A body that is stretched is drawn once. */
const bodyPicture = (form: BubbleForm, size: Body): { one: Picture; drawn: Body } => {
  const { corner, body } = BUBBLES[form];
  const drawn = corner ? { w: 2 * corner + 16, h: 2 * corner + 16 } : size;
  const name = `${form} ${drawn.w} ${drawn.h}`;
  const one = bodies.get(name) ?? picture(body(drawn.w, drawn.h));
  bodies.set(name, one);
  return { one, drawn };
};

/** The body reaches to one side of the tip, but never beyond the edges of the screen. Close to an edge the tail gives way. */
export const layBubble = ({ text, form, below, widest, size }: BubblePlan, { left, right }: Room, side: number) => {
  const { reach, tail } = BUBBLES[form];
  const { w: field, lines } = balanced(text, size, widest);
  const { w, h } = bodySize(form, field, lines.length * size * LEADING);
  const { one, drawn } = bodyPicture(form, { w, h });
  const half = w / 2 + (one.frame.w - drawn.w) / 2;
  const wanted = tail ? side * Math.max(0, w / 2 - 70) : 0;
  const x = reach ? between(left + half, wanted, right - half) : 0;
  const most = Math.max(0, w / 2 - CORNER);
  const y = (below ? -1 : 1) * (reach && reach + h / 2);
  return { field, one, drawn, body: { w, h, x, y }, tailX: x - between(-most, x, most) };
};
