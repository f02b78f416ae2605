/** The bodies and tails of speech bubbles. A body lies around (0, 0), a tail has its tip there. */
import { ROLE, TONES } from 'art/palette';
import { box, dot, path, type Svg, times } from 'art/svg';

export type BubbleForm = 'speech' | 'thought' | 'shout' | 'narrator';

/** A tail is drawn so long, and stretched. */
export const TAIL = 60;

export interface BubbleShape {
  /** From the tip of the tail to the body. */
  readonly reach: number;
  /** Room around the text. */
  readonly margin: readonly [across: number, down: number];
  readonly ink: string;
  /** Bodies are stretched between corners of this size; clouds and stars can't be, and come in steps. */
  readonly corner?: number;
  readonly step?: number;
  readonly body: (w: number, h: number) => Svg;
  /** From its tip at (0, 0) straight up to the body. */
  readonly tail?: Svg;
}

/** Two coats: the lower one shows as an edge. */
const coats = (edge: string, coat: (fill: string, dy: number) => Svg): Svg => coat(edge, 7) + coat('#ffffff', 0);

const cloud = (w: number, h: number, fill: string, dy: number): Svg => {
  const n = Math.round(w / 74);
  const row = (y: number, r: number): Svg => times(n + 1, (i) => dot(-w / 2 + 24 + (i * (w - 48)) / n, y + dy, r, fill));
  const ends = dot(-w / 2 + 4, dy, 34, fill) + dot(w / 2 - 4, dy, 34, fill);
  return box(-w / 2, -h / 2 + dy, w, h, fill, 40) + row(-h / 2 + 8, 36) + row(h / 2 - 8, 34) + ends;
};

/** A star with many points, a little uneven. */
const burst = (w: number, h: number, fill: string, dy: number): Svg => {
  const points = Array.from({ length: 44 }, (_, i) => {
    const a = (i * Math.PI) / 22;
    const r = i % 2 ? 1.02 : 1.24 + ((i * 7) % 5) * 0.03;
    return `${Math.cos(a) * r * (w / 2 + 8)} ${Math.sin(a) * r * (h / 2 + 16) + dy}`;
  });
  return path(`M${points.join('L')}Z`, fill, `stroke="${fill}" stroke-width="10" stroke-linejoin="round"`);
};

export const BUBBLES: Readonly<Record<BubbleForm, BubbleShape>> = {
  speech: {
    reach: 40,
    margin: [32, 22],
    ink: ROLE.ink,
    corner: 38,
    body: (w, h) => coats(TONES.white.dark, (fill, dy) => box(-w / 2, -h / 2 + dy, w, h, fill, 38)),
    tail: path(`M-25 ${-TAIL}Q-12 ${-0.45 * TAIL} 0 0Q8 ${-0.5 * TAIL} 25 ${-TAIL}Z`, '#ffffff'),
  },
  thought: {
    reach: 88,
    margin: [24, 8],
    ink: ROLE.ink,
    step: 74,
    body: (w, h) => coats(TONES.violet.light, (fill, dy) => cloud(w, h, fill, dy)),
    tail: dot(0, -0.68 * TAIL, 15, '#ffffff') + dot(0, -0.14 * TAIL, 9, '#ffffff'),
  },
  shout: {
    reach: 40,
    margin: [20, 8],
    ink: TONES.red.dark,
    step: 60,
    body: (w, h) => coats(TONES.yellow.dark, (fill, dy) => burst(w, h, fill, dy)),
  },
  narrator: {
    reach: 0,
    margin: [36, 26],
    ink: '#ffffff',
    corner: 26,
    body: (w, h) =>
      box(-w / 2, -h / 2 + 6, w, h, ROLE.shade, 22, 'opacity=".25"') +
      box(-w / 2, -h / 2, w, h, ROLE.bar, 22) +
      box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, TONES.violet.deep, 16),
  },
};
