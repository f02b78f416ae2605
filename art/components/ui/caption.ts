/** Words on a piece of the interface. The engine writes them: so they can change, and every language fits. */

import { eachTag } from 'art/measure';
import { ROLE } from 'art/palette';
import { picture } from 'art/pictures';
import type { Svg } from 'art/svg';
import type { Picture } from 'engine';

/** Type sizes on a stage 720 wide. */
export const TYPE = { huge: 84, title: 52, heading: 40, body: 32, small: 26, tiny: 21 } as const;

interface Letters {
  size?: number;
  fill?: string;
  /** A dark rim makes white letters readable on anything. */
  rim?: string;
  rimWidth?: number;
  align?: 'left' | 'center' | 'right';
}

const escaped = (text: string): string => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
const plain = (text: string): string => text.replace(/&lt;/g, '<').replace(/&amp;/g, '&');

/** Marks where words go, their middle at y. */
export const print = (x: number, y: number, words: string, o: Letters = {}): Svg => {
  const { size = TYPE.body, fill = ROLE.ink, rim, rimWidth = size * 0.2, align = 'center' } = o;
  const edge = rim ? ` stroke="${rim}" stroke-width="${rimWidth}"` : '';
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" align="${align}"${edge}>${escaped(words)}</text>`;
};

/** The fields of a label: `<Label {...caption} />`, with the piece's own place as its origin. */
export interface Caption {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly angle: number;
  readonly size: number;
  readonly align: 'left' | 'center' | 'right';
  readonly color: number;
  readonly outline: number;
  readonly outlineWidth: number;
}

export interface Piece {
  readonly picture: Picture;
  readonly captions: readonly Caption[];
}

/** A colour of the palette as nodes have it. */
export const colour = (hex: string | undefined): number => (hex ? Number.parseInt(hex.slice(1), 16) : -1);
/** For labels on paper: `<Label text="×50" color={INK} />`. */
export const INK = colour(ROLE.ink);

const captionsOf = (art: Svg): Caption[] => {
  const captions: Caption[] = [];
  eachTag(art, ({ name, attributes: a, place: [ax, ay, bx, by, dx, dy], text }) => {
    if (name !== 'text') return;
    const [x, y] = [Number(a.x), Number(a.y)];
    const scale = Math.hypot(ax, ay);
    captions.push({
      text: plain(text),
      x: ax * x + bx * y + dx,
      y: -(ay * x + by * y + dy),
      angle: (-Math.atan2(ay, ax) * 180) / Math.PI,
      size: Number(a['font-size']) * scale,
      align: a.align as Caption['align'],
      color: colour(a.fill),
      outline: colour(a.stroke),
      // Half of a drawn line lies under the letters.
      outlineWidth: (Number(a['stroke-width'] ?? 0) * scale) / 2,
    });
  });
  return captions;
};

/** Drawings without their words: whoever writes other words on the same drawing shares its picture. */
const pictures = new Map<Svg, Picture>();
const pictureOf = (art: Svg): Picture => {
  const known = pictures.get(art) ?? picture(art);
  pictures.set(art, known);
  return known;
};

/** A drawing of the interface as the engine shows it: `piece(face(…) + print(0, 0, '开始'))`. */
export const piece = (art: Svg): Piece =>
  art.includes('<text')
    ? { picture: pictureOf(art.replace(/<text.*?<\/text>/gs, '')), captions: captionsOf(art) }
    : { picture: pictureOf(art), captions: [] };
