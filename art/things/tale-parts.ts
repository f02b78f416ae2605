/** Small things that several of these tables put into their drawings. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { at, box, dot, flip, line, path, type Svg } from '../svg';

const { yellow, grey, ink, orange } = TONES;

/** A cloud as old painters draw it. */
export const cloudCurl = (x: number, y: number, c: string, s = 1): Svg =>
  at(x, y, line('M-26 6H18Q30 6 30 -5T18 -16Q8 -16 8 -7T16 -1M-26 6Q-36 6 -36 -3T-26 -12Q-18 -12 -18 -5', c, 5), s);

export const tassel = (x: number, y: number, c: Ramp, s = 1): Svg =>
  at(x, y, line('M0 -16V0', c.dark, 4) + dot(0, 2, 7, c.light) + path('M-7 6H7L11 42H-11Z', c.base) + line('M-3 14L-5 40M3 14L5 40', c.dark, 2.4), s);

/** Double joy: two of the same sign side by side, drawn with strokes so that no font is needed. */
export const twinJoy = (c: string, s = 1): Svg => {
  const one = line('M-26 -48H26M0 -62V-34M-20 -34H20M-16 -22H16V-6H-16ZM-12 2L-8 12M12 2L8 12M-30 16H30M-17 30H17V50H-17Z', c, 9);
  return at(0, 0, at(-31, 0, one) + at(31, 0, one) + line('M-36 -48H36M-36 16H36', c, 9), s);
};

export const star = (points: number, outer: number, inner: number, fill: string, turn = 0): Svg => {
  const p = (i: number): string => {
    const t = ((i / points) * 180 + turn) * (Math.PI / 180);
    const r = i % 2 ? inner : outer;
    return `${Math.sin(t) * r} ${-Math.cos(t) * r}`;
  };
  return path(`M${Array.from({ length: points * 2 }, (_, i) => p(i)).join('L')}Z`, fill);
};

/** A four-pointed glint with hollow sides. */
export const glint = (x: number, y: number, r: number, fill: string = yellow.base): Svg =>
  at(
    x,
    y,
    path(
      `M0 ${-r}Q${r * 0.14} ${-r * 0.14} ${r} 0Q${r * 0.14} ${r * 0.14} 0 ${r}Q${-r * 0.14} ${r * 0.14} ${-r} 0Q${-r * 0.14} ${-r * 0.14} 0 ${-r}Z`,
      fill,
    ),
  );

export const padlock = (c: Ramp): Svg =>
  line('M-12 -8V-20Q-12 -34 0 -34T12 -20V-8', grey.dark, 8) +
  box(-22, -10, 44, 36, c.dark, 8) +
  box(-22, -10, 36, 32, c.base, 8) +
  dot(0, 4, 5, ink.deep) +
  box(-2.4, 4, 4.8, 13, ink.deep, 2);

/** A small flame, its root at (0, 0). */
export const flame = (x: number, y: number, s = 1, c: Ramp = orange): Svg =>
  at(
    x,
    y,
    glow(
      dot(0, -20, 36, c.light, 'opacity=".28"') +
        path('M0 2C-17 0 -18 -18 -8 -32Q-4 -40 -2 -52Q14 -36 16 -20C18 -4 10 2 0 2Z', c.base) +
        path('M1 0C-8 -1 -8 -12 -3 -20Q1 -26 2 -32Q9 -22 10 -12C10 -4 6 0 1 0Z', c === orange ? yellow.light : '#ffffff'),
    ),
    s,
  );

/** The same on both sides; the left one as drawn. */
export const both = (x: number, art: Svg): Svg => at(-x, 0, art) + at(x, 0, flip(art));

/** A shape with a dark side: the same shape again, lighter and moved to the light. */
export const round = (shape: (fill: string) => Svg, { base, dark }: Ramp, scale = 0.95, x = -3, y = -4): Svg =>
  shape(dark) + at(x, y, shape(base), scale);
