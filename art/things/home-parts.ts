/** Bits that the home tables share: ink, steam, paper, money. What a hand can carry has no shadow, for it is dragged through the air. */
import { HAIR, type HairColour, type Ramp, SKIN, TONES, warmer } from '../palette';
import type { Brush, Draw } from '../piece';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';

export const ink = TONES.ink;
export const steel = TONES.grey;
/** The dark inside of what stands open. */
export const INSIDE = '#3b2768';
export const PAPER = '#fffdf6';
export const RED_INK = '#e8384a';

/** One look for each entry of a table: the same drawing with another picture in it. */
export const looksOf = <N extends string, T>(table: Readonly<Record<N, T>>, draw: (brush: Brush, entry: T) => Svg): Record<N, Draw> =>
  Object.fromEntries(Object.entries<T>(table).map(([name, entry]) => [name, (q: Brush) => draw(q, entry)])) as Record<N, Draw>;

/** Wisps that rise from hot things, or from smelly ones in another colour. */
export const steam = (x: number, y: number, size = 1, colour = '#ffffff', n = 3): Svg =>
  at(
    x,
    y,
    times(n, (i) => line(`M${(i - (n - 1) / 2) * 20} ${i % 2 ? -8 : 0}q-9 -10 0 -20t0 -20`, colour, 7, 'opacity=".85"')),
    size,
  );

/** A small star that says: clean, new, precious. */
export const twinkle = (x: number, y: number, r = 12, colour = '#ffffff'): Svg =>
  path(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`, colour);

/** Short strokes around something loud, shaking or newly hit. */
export const burst = (x: number, y: number, near: number, far: number, from: number, to: number, colour: string, n = 4): Svg =>
  line(
    times(n, (i) => {
      const a = ((from + ((to - from) * i) / (n - 1)) * Math.PI) / 180;
      return `M${x + Math.cos(a) * near} ${y + Math.sin(a) * near}L${x + Math.cos(a) * far} ${y + Math.sin(a) * far}`;
    }),
    colour,
    6,
  );

export const drop = (x: number, y: number, r: number, colour: string = TONES.sky.dark): Svg =>
  path(
    `M${x} ${y - r * 1.9}Q${x + r * 1.2} ${y - r * 0.3} ${x + r} ${y}A${r} ${r} 0 0 1 ${x - r} ${y}Q${x - r * 1.2} ${y - r * 0.3} ${x} ${y - r * 1.9}Z`,
    colour,
  );

/** Lines of writing too small to read; the last one is short. */
export const scribble = (x: number, y: number, w: number, n: number, step = 13, colour: string = TONES.grey.light, thick = 5): Svg =>
  line(
    times(n, (i) => `M${x} ${y + i * step}h${i === n - 1 && n > 1 ? w * 0.6 : w}`),
    colour,
    thick,
  );

/** Paper in any outline. Its dark edge keeps it apart from light walls. */
export const paper = (outline: string, colour = PAPER): Svg => at(3, 3, path(outline, TONES.white.deep)) + path(outline, colour);

/** A sheet that stands on its lower edge, with its corner folded over. */
export const leaf = (w: number, h: number, art: Svg = '', fold = 16): Svg =>
  paper(`M${-w / 2 + 5} ${-h}H${w / 2 - fold}L${w / 2} ${-h + fold}V-5q0 5 -5 5H${-w / 2 + 5}q-5 0 -5 -5V${-h + 5}q0 -5 5 -5Z`) +
  path(`M${w / 2 - fold} ${-h}v${fold - 3}q0 3 3 3H${w / 2}Z`, TONES.white.dark) +
  art;

/** A sheet that somebody was fed up with; `art` is what can still be seen of it. */
export const crumpled = (art = ''): Svg =>
  paper('M-42 -20l4 -26 18 -16 24 -10 24 8 14 22 -2 28 -22 14 -30 0 -22 -4Z') +
  path('M-38 -46l18 -16 12 20 -12 16 -20 6ZM4 -72l24 8 -12 20 -24 2ZM14 -26l26 12 -20 14 -16 0Z', TONES.white.dark) +
  line('M-8 -42l24 -2 24 16M-20 -26l34 0M-8 -42l-12 16 6 22', TONES.white.deep, 2.5) +
  art;

/** Handwritten figures, ten units high; so nothing here needs a font. */
const FIGURES: Readonly<Record<string, string>> = {
  '0': 'M3 0Q0 0 0 5T3 10Q6 10 6 5T3 0Z',
  '1': 'M1.2 2L3.6 0V10',
  '2': 'M0.2 2.5Q0.8 0 3.2 0T5.8 2.8Q5.6 5 0 10H6.2',
  '3': 'M0.4 1.2Q2 0 3.4 0T5.6 2.4Q5.4 4.6 2.6 4.6Q6 4.8 5.8 7.4Q5.4 10 3 10Q1 10 0 8.4',
  '4': 'M4.2 10V0L0 6.8H6.2',
  '5': 'M5.4 0H1.2L0.6 4.4Q2 3.6 3.2 3.6Q6 3.8 5.8 6.8Q5.6 10 2.8 10Q1 10 0 8.6',
  '6': 'M4.8 0.4Q0.2 2 0.2 6.8Q0.4 10 3.2 10Q6 9.8 5.8 7Q5.6 4.6 3.2 4.6Q1 4.8 0.4 7',
  '7': 'M0 0H5.8Q3 4 2.2 10',
  '8': 'M3 4.6Q0.4 4 0.6 2.2Q1 0 3 0T5.4 2.2Q5.6 4 3 4.6Q0 5.4 0.2 7.6Q0.6 10 3 10T5.8 7.6Q6 5.4 3 4.6Z',
  '9': 'M5.6 3Q5.4 0 3 0T0.2 3Q0.4 5.4 2.8 5.4T5.6 3Q5.8 8 2.2 10',
  '?': 'M0.4 2.2Q1 0 3.2 0T5.8 2.4Q5.6 4.2 3 5.2V6.8M3 9.4V9.6',
  '!': 'M3 0V6.6M3 9.4V9.6',
  '-': 'M0.4 5.4H5.2',
  '+': 'M0.4 5.4H5.6M3 2.8V8',
  '=': 'M0.4 4H5.6M0.4 6.8H5.6',
  '¥': 'M0.2 0L3 4L5.8 0M3 4V10M0.6 5.2H5.4M0.6 7.4H5.4',
  ':': 'M3 3V3.2M3 7.2V7.4',
  '%': 'M6.4 0L0.8 10M1.2 0Q-0.4 0 -0.4 1.6T1.2 3.2T2.8 1.6T1.2 0ZM6 6.8Q4.4 6.8 4.4 8.4T6 10T7.6 8.4T6 6.8Z',
};
const ADVANCE = 8.6;
/** Written with a pen, its middle at (x, y). */
export const figures = (x: number, y: number, size: number, text: string, colour: string = RED_INK, thick = size * 0.16): Svg => {
  const scale = size / 10;
  const left = -((text.length - 1) * ADVANCE + 6) / 2;
  return at(x, y, [...text].map((c, i) => at(left + i * ADVANCE, -5, line(FIGURES[c] ?? '', colour, thick / scale))).join(''), scale);
};

export const tickMark = (x: number, y: number, size: number, colour: string = RED_INK, thick = size * 0.2): Svg =>
  line(`M${x - size / 2} ${y}L${x - size * 0.12} ${y + size * 0.36}L${x + size / 2} ${y - size * 0.4}`, colour, thick);
export const crossMark = (x: number, y: number, size: number, colour: string = RED_INK, thick = size * 0.2): Svg =>
  line(`M${x - size / 2} ${y - size / 2}l${size} ${size}M${x + size / 2} ${y - size / 2}l${-size} ${size}`, colour, thick);

/** A face for photographs and passes, too small for a figure; `long` hair falls to the chin. */
export const mugshot = (x: number, y: number, r: number, hair: HairColour = 'black', long = false): Svg => {
  const colour = HAIR[hair as keyof typeof HAIR] ?? hair;
  return at(
    x,
    y,
    (long ? box(-12, -13, 24, 25, colour, 10) : '') +
      dot(0, 0, 10, SKIN.fair) +
      path('M-11 -1Q-12 -13 0 -13T11 -1Q8 -6 2 -7 -4 -3 -11 -1Z', colour) +
      dot(-4, 1, 1.3, ink.deep) +
      dot(4, 1, 1.3, ink.deep) +
      line('M-3 5Q0 7.5 3 5', warmer(SKIN.fair, 0.9), 1.4),
    r / 10,
  );
};

/** A coin seen from the front. */
export const coin = (x: number, y: number, r: number, c: Ramp = TONES.yellow): Svg =>
  dot(x, y + r * 0.1, r, c.deep) + dot(x, y, r, c.dark) + dot(x, y - r * 0.03, r * 0.82, c.base) + figures(x, y, r * 0.86, '¥', c.deep, r * 0.16);

/** Coins lying on each other; y is the table. */
export const coinPile = (x: number, y: number, r: number, n: number, c: Ramp = TONES.yellow): Svg =>
  times(n, (i) => {
    const dx = x + (((i * 7) % 5) - 2) * r * 0.05;
    const up = y - i * r * 0.3 - r * 0.3;
    return (
      path(`M${dx - r} ${up}v${r * 0.24}a${r} ${r * 0.34} 0 0 0 ${2 * r} 0v${-r * 0.24}Z`, i % 2 ? c.dark : c.deep) +
      oval(dx, up, r, r * 0.34, c.base) +
      (i === n - 1 ? oval(dx, up, r * 0.66, r * 0.2, c.light) : '')
    );
  });

/** The front of a note, its middle at (x, y). */
export const note = (x: number, y: number, w: number, turn = 0, c: Ramp = TONES.coral): Svg => {
  const h = w * 0.52;
  return at(
    x,
    y,
    box(-w / 2, -h / 2, w, h, c.dark, w * 0.05) +
      box(-w / 2 + w * 0.05, -h / 2 + w * 0.05, w * 0.9, h - w * 0.1, c.light, w * 0.03) +
      dot(0, 0, h * 0.31, c.dark) +
      figures(0, 0, h * 0.34, '¥', '#ffffff', h * 0.075) +
      dot(-w * 0.35, 0, h * 0.09, c.dark) +
      dot(w * 0.35, 0, h * 0.09, c.dark),
    1,
    turn,
  );
};

/** A banded bundle lying flat: its top seen a little from above, its edge in front. */
export const bundle = (x: number, y: number, w: number, c: Ramp = TONES.coral): Svg => {
  const [deep, edge] = [w * 0.3, w * 0.22];
  const lean = w * 0.09;
  return at(
    x,
    y,
    path(`M${-w / 2 + lean} ${-edge - deep}H${w / 2 - lean}L${w / 2} ${-edge}H${-w / 2}Z`, c.light) +
      oval(0, -edge - deep / 2, w * 0.13, deep * 0.3, c.dark) +
      box(-w / 2, -edge, w, edge, c.dark, 3) +
      line(`M${-w / 2 + 4} ${-edge * 0.66}h${w - 8}M${-w / 2 + 4} ${-edge * 0.34}h${w - 8}`, c.light, w * 0.018) +
      path(`M${w * 0.2} ${-edge - deep}h${w * 0.13}l${w * 0.03} ${deep}v${edge}h${-w * 0.15}v${-edge}Z`, PAPER) +
      path(`M${w * 0.21} ${-edge}h${w * 0.15}v${edge}h${-w * 0.15}Z`, TONES.white.dark),
  );
};
