/** White signs for buttons, drawn around (0, 0) in a square of 48. */
import { type PropName, prop } from 'art/props';
import { at, box, dot, line, path, type Svg } from 'art/svg';

/**
 * Takes only a colour: coordinates and stroke widths are fixed for the square of 48, and `glyph`
 * scales both together.
 */
type Draw = (c: string) => Svg;

/**
 * `satisfies` checks each entry as a Draw but keeps the literal keys, so `Glyph` is a union of
 * these names and grows with each new entry.
 */
const GLYPHS = {
  play: (c) => path('M-11 -17Q-11 -23 -5 -20L19 -4Q24 0 19 4L-5 20Q-11 23 -11 17Z', c),
  pause: (c) => box(-17, -20, 13, 40, c, 5) + box(4, -20, 13, 40, c, 5),
  back: (c) => line('M8 -17L-9 0L8 17', c, 10),
  next: (c) => line('M-8 -17L9 0L-8 17', c, 10),
  skip: (c) =>
    path('M-21 -15Q-21 -19 -17 -17L-1 -3V-15Q-1 -19 3 -17L15 -6V6L3 17Q-1 19 -1 15V3L-17 17Q-21 19 -21 15Z', c) + box(14, -18, 7, 36, c, 3.5),
  close: (c) => line('M-13 -13L13 13M13 -13L-13 13', c, 10),
  tick: (c) => line('M-16 1L-4 13L17 -12', c, 10),
  plus: (c) => line('M-14 0H14M0 -14V14', c, 10),
  retry: (c) => line('M15 -8A18 18 0 1 0 18 6', c, 8) + path('M22 -22V-1H2Z', c),
  help: (c) => line('M-10 -9A10 10 0 1 1 3 0Q0 2 0 7', c, 8) + dot(0, 19, 5, c),
  home: (c) => path('M0 -23L25 -1H17V18Q17 21 14 21H5V6H-5V21H-14Q-17 21 -17 18V-1H-25Z', c),
  video: (c) => box(-23, -14, 30, 28, c, 7) + path('M10 -5L23 -13Q25 -13 25 -11V11Q25 13 23 13L10 5Z', c),
  lock: (c) => line('M-10 -4V-10A10 10 0 0 1 10 -10V-4', c, 7) + box(-17, -5, 34, 26, c, 7),
  // The ring ends at x = -.1, just short of its start, since SVG leaves out an arc whose two ends
  // coincide.
  gear: (c) =>
    line('M0 -11A11 11 0 1 1 -.1 -11Z', c, 9) +
    line(
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((i) => {
          // One tooth for each eighth of a turn, from radius 15 to 20: i = 2 runs from about (15,
          // 0) to (20, 0).
          const [x, y] = [Math.sin((i * Math.PI) / 4), Math.cos((i * Math.PI) / 4)];
          return `M${x * 15} ${y * 15}L${x * 20} ${y * 20}`;
        })
        .join(''),
      c,
      8,
    ),
  sound: (c) => path('M-22 -8H-12L2 -19V19L-12 8H-22Z', c) + line('M10 -9Q16 0 10 9M17 -16Q28 0 17 16', c, 5),
  list: (c) => [-14, 0, 14].map((y) => dot(-17, y, 4, c) + box(-8, y - 4, 28, 8, c, 4)).join(''),
} satisfies Record<string, Draw>;

export type Glyph = keyof typeof GLYPHS;
export const glyph = (name: Glyph, size = 48, colour = '#ffffff'): Svg => at(0, 0, GLYPHS[name](colour), size / 48);

/** A sign by its name, or else a prop. */
export type IconName = Glyph | PropName;
const isGlyph = (name: IconName): name is Glyph => name in GLYPHS;
/**
 * A glyph wins over a prop of the same name. It gets 0.8 of the size, so 60 draws it at 48,
 * unscaled; a prop gets the full size and no colour.
 */
export const icon = (name: IconName, size: number, colour = '#ffffff'): Svg => (isGlyph(name) ? glyph(name, size * 0.8, colour) : prop(name, size));
