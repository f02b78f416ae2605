/** Long pieces of anything, drawn by one function: a rope of long johns and beards, a door of frozen socks. */
import type { Ramp } from './palette';
import { clip, path, type Svg } from './svg';

/** What a strip is made of. */
export interface Skin {
  readonly tone: Ramp;
  /** So many swellings on each long side, as beards and plaits have them. */
  readonly waves?: number;
  /** Radius of its corners. */
  readonly round?: number;
  /** What is on it; its edges cut it off. */
  readonly print?: (w: number, h: number) => Svg;
  /** What sticks out: handles, fringes, paws. */
  readonly more?: (w: number, h: number) => Svg;
}

const outline = (w: number, h: number, waves: number, r: number): string => {
  const [x, swell] = [w / 2, waves ? w * 0.16 : 0];
  const step = (h - 2 * r) / Math.max(1, waves);
  const side = (s: 1 | -1): string =>
    waves ? Array.from({ length: waves }, () => `q${s * swell * 2} ${(s * step) / 2} 0 ${s * step}`).join('') : `v${s * step}`;
  return `M${-x} ${r}Q${-x} 0 ${r - x} 0H${x - r}Q${x} 0 ${x} ${r}${side(1)}Q${x} ${h} ${x - r} ${h}H${r - x}Q${-x} ${h} ${-x} ${h - r}${side(-1)}Z`;
};

/** Hangs down from (0, 0), its middle line on x 0: so wide and so long. */
export const strip = (w: number, h: number, { tone, waves = 0, round = 8, print, more }: Skin): Svg => {
  const edge = outline(w, h, waves, round);
  const inner = outline(w - 7, h - 7, waves, round);
  return (
    path(edge, tone.dark) +
    `<g transform="translate(-1 2)">${path(inner, tone.base)}</g>` +
    (print ? clip(path(edge, '#000'), print(w, h)) : '') +
    (more?.(w, h) ?? '')
  );
};
