/** Small words to write SVG text with. A drawing is a string; y points down. */
import { ROLE } from './palette';

export type Svg = string;

/** Arithmetic leaves long fractions; a tenth of a unit is fine enough. */
const n = (v: number): number => Math.round(v * 10) / 10;
const tidy = (d: string): string => d.replace(/\d+\.\d{2,}/g, (v) => String(n(+v)));

/** The opacity of a single shape goes to its paint: so a renderer needs no layer for it, which takes far longer than the shape. */
const paint = (kind: 'fill' | 'stroke', more: string): string => more.replace(/(^| )opacity=/, `$1${kind}-opacity=`);

export const path = (d: string, fill: string, more = ''): Svg => `<path d="${tidy(d)}" fill="${fill}" ${paint('fill', more)}/>`;
export const line = (d: string, colour: string, width: number, more = ''): Svg =>
  `<path d="${tidy(d)}" fill="none" stroke="${colour}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round" ${paint('stroke', more)}/>`;
export const box = (x: number, y: number, w: number, h: number, fill: string, r = 0, more = ''): Svg =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(Math.min(r, w / 2, h / 2))}" fill="${fill}" ${paint('fill', more)}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): Svg =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${paint('fill', more)}/>`;
export const dot = (x: number, y: number, r: number, fill: string, more = ''): Svg => oval(x, y, r, r, fill, more);

/** Moves a drawing to a place; `scale` may be a pair, for across and down. */
export const at = (x: number, y: number, art: Svg, scale: number | readonly [number, number] = 1, turn = 0): Svg =>
  art && `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${scaled(scale)}">${art}</g>`;
const scaled = (scale: number | readonly [number, number]): string =>
  scale === 1
    ? ''
    : ` scale(${[scale]
        .flat()
        .map((k) => Math.round(k * 1000) / 1000)
        .join(' ')})`;
export const flip = (art: Svg): Svg => art && `<g transform="scale(-1 1)">${art}</g>`;
/** The same drawing on both sides of the middle line. */
export const pair = (art: Svg): Svg => art + flip(art);
export const fade = (opacity: number, art: Svg): Svg => art && `<g opacity="${opacity}">${art}</g>`;

/** Closes the right half of an outline, drawn from top to bottom with M, L, Q and C, by its mirror image. */
export const mirrored = (half: string): string => {
  const back: string[] = [];
  let from: readonly number[] = [0, 0];
  for (const [, command = 'M', numbers = ''] of half.matchAll(/([MLQC])([^A-Z]*)/g)) {
    const values = numbers.trim().split(/\s+/).map(Number);
    const points = [from];
    for (let i = 0; i < values.length - 2; i += 2) points.push(values.slice(i, i + 2));
    if (command !== 'M')
      back.unshift(
        command +
          points
            .reverse()
            .map(([x = 0, y = 0]) => `${-x} ${y}`)
            .join(' '),
      );
    from = values.slice(-2);
  }
  const [x = 0, y = 0] = from;
  return `${half} ${x ? `L${-x} ${y} ` : ''}${back.join(' ')}Z`;
};

/** The outline of a star with soft points, 92 across. */
export const STAR =
  'M0 -46Q5 -46 8 -40L18 -18L42 -15Q52 -12 45 -4L27 13L32 37Q33 48 23 44L0 31L-23 44Q-33 48 -32 37L-27 13L-45 -4Q-52 -12 -42 -15L-18 -18L-8 -40Q-5 -46 0 -46Z';

/** Under everything that stands: dark where it touches the ground, and falling away from the light, which comes from the upper left. */
export const shadow = (w: number, y = 0, h = Math.max(10, w * 0.09)): Svg =>
  `<radialGradient id="ground"><stop offset=".35" stop-color="${ROLE.shade}" stop-opacity=".5"/><stop offset="1" stop-color="${ROLE.shade}" stop-opacity="0"/></radialGradient>` +
  oval(w * 0.05, y, w * 0.56, h * 0.9, 'url(#ground)');

/** The outline of rolling land `w` wide, from left to right. It ends as it begins, so that it can be repeated. */
export const rolling = (w: number, y: number, high: number, waves: number, phase = 0): string =>
  Array.from({ length: 25 }, (_, i) => `${i ? 'L' : 'M'}${n((i * w) / 24)} ${n(y + high * Math.sin((i / 12) * waves * Math.PI + phase))}`).join('');

/** The land itself, from there down to `foot`, or up to it. It reaches a little too far on both sides, so that no gap is seen where it is repeated. */
export const land = (w: number, y: number, high: number, waves: number, phase: number, foot: number): string =>
  `${rolling(w, y, high, waves, phase).replace('M0', 'M-2')}h4V${foot}H-2Z`;

/** `n` drawings, one for each index. */
export const times = (n: number, draw: (i: number) => Svg): Svg => Array.from({ length: Math.max(0, Math.floor(n)) }, (_, i) => draw(i)).join('');

/** Shows `art` only inside `shape`. The id comes from the shape, so equal shapes may share it. */
export const clip = (shape: Svg, art: Svg): Svg => {
  if (!art) return '';
  const id = `clip-${hash(shape).toString(36)}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${art}</g>`;
};

/** The same for an outline that is not drawn yet. */
export const cut = (outline: string, art: Svg): Svg => clip(path(outline, ROLE.ink), art);

/** A short name for a long text; two hashes make sure that no other text gets it. */
export const nameFor = (kind: string, text: string): string => `${kind} ${hash(text).toString(36)}${hash(text, 52711).toString(36)}`;

export const hash = (text: string, seed = 2166136261): number => {
  let h = seed;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  return h >>> 0;
};

/** A repeatable chance: the same seed scatters the same stones. */
export const chance = (seed: number): (() => number) => {
  let s = seed >>> 0;
  return () => {
    s = (s + 0x6d2b79f5) >>> 0;
    let t = Math.imul(s ^ (s >>> 15), 1 | s);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
};

/** A whole SVG document showing the part of the drawing from (x, y). */
export const sheet = (w: number, h: number, art: Svg, x = 0, y = 0, scale = 1): Svg =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w * scale}" height="${h * scale}" viewBox="${x} ${y} ${w} ${h}">${art}</svg>`;
