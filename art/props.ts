/** Ready-made flat pictures from the props package, about 3,000 of them. */
import type set from '@iconify-json/fluent-emoji-flat/icons.json';
import { mix, TONES, toRgb } from './palette';
import { find } from './registry';
import { at, type Svg } from './svg';
import type { TAKEN } from './taken';

export type PropName = Exclude<keyof (typeof set)['icons'], (typeof TAKEN)[number]>;

const PAINTS = Object.values(TONES).flatMap((ramp) => Object.values(ramp));
/** What the eye makes of the way from one colour to another. */
const unlike = (a: readonly number[], b: readonly number[]): number => {
  const [r = 0, g = 0, v = 0] = a.map((value, i) => value - (b[i] ?? 0));
  return 3 * r * r + 4 * g * g + 2 * v * v;
};
const painted = new Map<string, string>();
/** Props come from elsewhere: their colours are drawn to those of the palette, so that they belong to the house. */
const inPalette = (found: string): string => {
  const known = painted.get(found);
  if (known) return known;
  const rgb = toRgb(found);
  const distances = PAINTS.map((paint) => unlike(rgb, toRgb(paint)));
  const made = mix(found, PAINTS[distances.indexOf(Math.min(...distances))] ?? found, 0.75);
  painted.set(found, made);
  return made;
};

/** A prop by its name, its middle at (0, 0). */
export const prop = (name: PropName, size: number, turn = 0): Svg =>
  at(0, 0, `<g transform="translate(-16 -16)">${find('props', name).replace(/#[0-9a-f]{6}\b/gi, inPalette)}</g>`, size / 32, turn);
