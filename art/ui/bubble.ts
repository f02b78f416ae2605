/** Speech bubbles. (0, 0) is the point of the tail, so a bubble goes straight to a mouth. */

import { broken, textWidth } from 'engine/drawing/text';
import { ROLE, TONES, type Tone } from '../palette';
import { at, box, dot, path, type Svg } from '../svg';
import { print, TYPE } from './caption';

/** left and right tell on which side the speaker is. */
export type BubbleKind = 'left' | 'right' | 'thought' | 'narrator' | 'shout';

interface Shape {
  readonly art: Svg;
  /** Middle of the text field. */
  readonly x: number;
  readonly y: number;
  readonly ink: string;
}

const TAIL = 40;

/** The cloud of a thought: a box with swellings all around. */
const cloud = (w: number, h: number, fill: string, dy: number): Svg => {
  const n = Math.round(w / 74);
  const row = (y: number, r: number): Svg => Array.from({ length: n + 1 }, (_, i) => dot(-w / 2 + 24 + (i * (w - 48)) / n, y + dy, r, fill)).join('');
  return (
    box(-w / 2, -h / 2 + dy, w, h, fill, 40) + row(-h / 2 + 8, 36) + row(h / 2 - 8, 34) + dot(-w / 2 + 4, dy, 34, fill) + dot(w / 2 - 4, dy, 34, fill)
  );
};

/** The star of a shout, a little uneven. */
const burst = (w: number, h: number, fill: string, dy: number): Svg => {
  const points = Array.from({ length: 44 }, (_, i) => {
    const a = (i * Math.PI) / 22;
    const r = i % 2 ? 1.02 : 1.24 + ((i * 7) % 5) * 0.03;
    return `${Math.cos(a) * r * (w / 2 + 8)} ${Math.sin(a) * r * (h / 2 + 16) + dy}`;
  });
  return path(`M${points.join('L')}Z`, fill, `stroke="${fill}" stroke-width="10" stroke-linejoin="round"`);
};

/** A box whose tail leaves it on the speaker's side. */
const speech = (w: number, h: number, side: 1 | -1): Shape => {
  const [x, y] = [side * (w / 2 - 70), -TAIL - h / 2];
  const coat = (fill: string, dy: number): Svg =>
    path(`M${side * 4} ${-TAIL - 8 + dy}Q${side * 10} ${dy - 16} ${-side * 10} ${dy}Q${side * 34} ${dy - 8} ${side * 46} ${-TAIL - 8 + dy}Z`, fill) +
    box(x - w / 2, y - h / 2 + dy, w, h, fill, Math.min(38, h / 2));
  return { art: coat(TONES.white.dark, 7) + coat('#ffffff', 0), x, y, ink: ROLE.ink };
};

/** The empty shapes, for a text field of `w` by `h`; a game may set its own text on them. */
export const BUBBLES: Record<BubbleKind, (w: number, h: number) => Shape> = {
  left: (w, h) => speech(w, h, 1),
  right: (w, h) => speech(w, h, -1),
  thought: (w, h) => {
    const y = -h / 2 - 96;
    return {
      art: at(0, y, cloud(w, h, TONES.violet.light, 8) + cloud(w, h, '#ffffff', 0)) + dot(-4, -34, 17, '#ffffff') + dot(2, -6, 10, '#ffffff'),
      x: 0,
      y,
      ink: ROLE.ink,
    };
  },
  narrator: (w, h) => ({
    art:
      box(-w / 2 - 10, -h / 2 + 6, w + 20, h, ROLE.shade, 22, 'opacity=".25"') +
      box(-w / 2 - 10, -h / 2, w + 20, h, ROLE.bar, 22) +
      box(-w / 2 - 2, -h / 2 + 8, w + 4, h - 16, TONES.violet.deep, 16),
    x: 0,
    y: 0,
    ink: '#ffffff',
  }),
  shout: (w, h) => {
    const y = -h / 2 - 46;
    return { art: at(0, y, burst(w, h, TONES.yellow.dark, 8) + burst(w, h, '#ffffff', 0)), x: 0, y, ink: TONES.red.dark };
  },
};

export interface BubblePlan {
  kind?: BubbleKind;
  /** Widest line before the text breaks. */
  widest?: number;
  size?: number;
  speaker?: string;
  /** Colour of the speaker's name. */
  tone?: Tone;
}

const nameTag = (name: string, { base, dark }: { base: string; dark: string }): Svg => {
  const w = textWidth(name, TYPE.tiny) + 32;
  return box(0, -20, w, 38, base, 19) + print(w / 2, -1, name, { size: TYPE.tiny, fill: '#ffffff', rim: dark, rimWidth: 3 });
};

/** A bubble that fits its words. */
export const bubble = (words: string, { kind = 'left', widest = 330, size = TYPE.body, speaker, tone = 'coral' }: BubblePlan = {}): Svg => {
  const lines = broken(words, size, widest);
  const w = Math.max(120, ...lines.map((l) => textWidth(l, size))) + 64;
  const h = lines.length * size * 1.3 + 44;
  const { art, x, y, ink } = BUBBLES[kind](w, h);
  return art + print(x, y, lines.join('\n'), { size, fill: ink }) + (speaker ? at(x - w / 2 + 14, y - h / 2 - 2, nameTag(speaker, TONES[tone])) : '');
};
