/** What makes one style of all drawings: soft volume in one light, which comes from the upper left, and a rim around what can be taken. */
import { clearer, mix, ROLE, richer } from './palette';
import type { Svg } from './svg';

const SHINE = '#fff6d8';
/** White has no deeper hue of its own, so all shade gets a little of this one. */
const SHADE = '#6a35d0';
/** Dots are too small to have two sides. What has an edge of its own colour is print, and flat: on a soft surface the edge would show as a seam. */
const FILL = /(rx="[0-7](?:\.\d)?" ry="[^"]*" )?fill="(#[0-9a-f]{6})"(?! stroke="\2")/gi;

/** How strongly, and along which line. Limbs are lit across only, or one would see where they meet. */
const VOLUME = {
  thing: { by: 1, line: ' x2=".7" y2="1"' },
  house: { by: 0.8, line: ' x2=".7" y2="1"' },
  limb: { by: 0.6, line: '' },
} as const;
export type Volume = keyof typeof VOLUME;

const gradients = new Map<string, string>();
/** From the lit side of a colour to its dark side. */
const gradient = (colour: string, kind: Volume): string => {
  const id = `same-${kind}-${colour.slice(1)}`;
  const known = gradients.get(id);
  if (known) return known;
  const { by, line } = VOLUME[kind];
  const lit = clearer(mix(colour, SHINE, 0.2 * by), 0.18 * by);
  const dark = mix(richer(colour, 0.42 * by), SHADE, 0.09 * by);
  const made = `<linearGradient id="${id}"${line}><stop stop-color="${lit}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
  gradients.set(id, made);
  return made;
};

/** Every plain surface gets a little lighter towards the light, and darker on its other side. Light itself, as `glow` marks it, stays as it is. */
export const rounded = (art: Svg, kind: Volume = 'thing'): Svg => {
  const used = new Set<string>();
  const surfaces = art.replace(FILL, (flat, small: string | undefined, colour: string) => {
    if (small || colour === ROLE.shade) return flat;
    used.add(colour);
    return `fill="url(#same-${kind}-${colour.slice(1)})"`;
  });
  return [...used].map((colour) => gradient(colour, kind)).join('') + surfaces;
};

/** How far a rim goes beyond its drawing. */
export const RIM = 4;
/** Where the shadow of a lifted thing falls. */
export const LIFT = { x: 4, y: 8 };

/** Shadows and shine are no part of an outline. */
const FAINT = /<(?:path|rect|ellipse)[^>]*(?:fill-opacity="0?\.[0-4]\d*"|url\(#ground)[^>]*\/>/g;
/** Where all is one colour, nothing has two sides. */
const SIDES = /<linearGradient id="same-.*?<\/linearGradient>/g;
const outline = (art: Svg, colour: string, name: string): Svg =>
  `<defs><g id="${name}">${art
    .replace(FAINT, '')
    .replace(SIDES, '')
    .replace(/url\(#same-[^)]*\)/g, colour)
    .replace(/#[0-9a-f]{6}\b|#[0-9a-f]{3}\b|rgb\([\d,]+\)/gi, colour)
    .replace(/(id="|url\(#|href="#)/g, `$1${name}-`)}</g></defs>`;
const copy = (name: string, x: number, y: number): Svg => `<use href="#${name}" x="${x.toFixed(1)}" y="${y.toFixed(1)}"/>`;

/** A light rim, and the shadow of something that hangs a little above what is behind it. */
export const rimmed = (art: Svg): Svg => {
  // Each copy is drawn in full, and with more of them nobody sees a rounder rim.
  const around = Array.from({ length: 8 }, (_, i) => copy('rim', Math.cos((i * Math.PI) / 4) * RIM, Math.sin((i * Math.PI) / 4) * RIM));
  const lift = `<g opacity=".3">${copy('lift', LIFT.x, LIFT.y)}</g>`;
  return outline(art, ROLE.shade, 'lift') + lift + outline(art, '#fffdf0', 'rim') + around.join('') + art;
};
