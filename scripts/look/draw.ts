/*
 * Turns the game's node tree into one SVG that fills the window. It walks from the root down, and
 * each active node becomes a group holding its own sprites, pieces and labels, then its children
 * in draw order, so later ones lie on top. The game counts y upwards and SVG downwards, so each
 * step flips y itself. Nothing is kept between calls: a new drawing replaces the whole content of
 * the stage.
 */
import { game, Label, type Node, type Picture, Pieces, Sprite } from 'engine';
import { FONT } from 'engine/font';

interface Part {
  x: number;
  y: number;
  w: number;
  h: number;
}

/**
 * Padding keeps six digits: 255 becomes #0000ff.
 */
const colour = (value: number): string => `#${value.toString(16).padStart(6, '0')}`;
const safe = (text: string): string => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** A part of a picture, stretched to a place; y is down. */
const cut = (picture: Picture, from: Part, to: Part): string =>
  from.w > 0 && from.h > 0 && to.w > 0 && to.h > 0
    ? `<svg x="${to.x}" y="${to.y}" width="${to.w}" height="${to.h}" viewBox="${from.x} ${from.y} ${from.w} ${from.h}" preserveAspectRatio="none">${picture.svg()}</svg>`
    : '';

/**
 * Cuts a length into a fixed near end, a stretching middle and a fixed far end: 0, 100, 10, 20
 * gives [0, 10], [10, 70], [80, 20].
 */
const spans = (start: number, length: number, near: number, far: number): [at: number, size: number][] => [
  [start, near],
  [start + near, length - near - far],
  [start + length - far, far],
];

const sprite = ({ picture, kind, borders, fillFrom, fillStart, fillRange, node }: Sprite): string => {
  if (!picture) return '';
  const { frame } = picture;
  // The node's origin is its anchor. With anchorY 0 and height 100 the top edge is at -100 and the
  // bottom at 0.
  const to = { x: -node.anchorX * node.width, y: (node.anchorY - 1) * node.height, w: node.width, h: node.height };
  if (kind === 'sliced') {
    const [left, top, right, bottom] = borders;
    const columns = spans(to.x, to.w, left, right);
    const rows = spans(to.y, to.h, top, bottom);
    return spans(frame.y, frame.h, top, bottom)
      .flatMap(([y, h], j) =>
        spans(frame.x, frame.w, left, right).map(([x, w], i) => {
          const [[X, W], [Y, H]] = [columns[i] ?? [0, 0], rows[j] ?? [0, 0]];
          // The extra 0.4 lets neighbouring parts overlap, so no seam shows between them.
          return cut(picture, { x, y, w, h }, { x: X, y: Y, w: W + 0.4, h: H + 0.4 });
        }),
      )
      .join('');
  }
  if (kind === 'filled' && fillFrom === 'left') {
    // Picture and place are cut by the same shares, so the visible part keeps its scale.
    const part = (all: Part): Part => ({ ...all, x: all.x + all.w * fillStart, w: all.w * fillRange });
    return cut(picture, part(frame), part(to));
  }
  return cut(picture, frame, to);
};

const pieces = ({ pieces }: Pieces): string =>
  pieces
    .map(
      ({ picture, place: { x, y, angle, scaleX, scaleY } }) =>
        `<g transform="translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})">${picture.svg()}</g>`,
    )
    .join('');

const label = ({ set: { lines, size }, leading, align, outline, outlineWidth, node }: Label): string => {
  const share = { left: 0, center: 0.5, right: 1 }[align];
  const x = (share - node.anchorX) * node.width;
  const middle = (node.anchorY - 0.5) * node.height;
  // A stroke lies half inside the letter, where the fill covers it, hence the doubled width. A
  // negative outline means none; a width of 0 becomes a tenth of the size.
  const rim = outline < 0 ? '' : `stroke="${colour(outline)}" stroke-width="${2 * (outlineWidth || size * 0.1)}" paint-order="stroke"`;
  const look = `font-family="${FONT}" font-size="${size}" text-anchor="${['start', 'middle', 'end'][share * 2]}" fill="${colour(node.color)}" ${rim}`;
  // Lines spread evenly around the middle: two of size 20 with leading 1 sit 10 above and 10 below
  // it, each then lowered by 7.2 to its baseline.
  return lines
    .map((line, i) => `<text ${look} x="${x}" y="${middle + (i - (lines.length - 1) / 2) * size * leading + size * 0.36}">${safe(line)}</text>`)
    .join('');
};

const drawn = (node: Node): string => {
  if (!node.active) return '';
  const { a, b, c, d, e, f } = node.localMatrix();
  const own = node.components.map((one) => {
    if (one instanceof Sprite) return sprite(one);
    if (one instanceof Pieces) return pieces(one);
    return one instanceof Label ? label(one) : '';
  });
  const all = own.join('') + node.drawOrder.map(drawn).join('');
  // Flipping y on both sides of the matrix changes the sign of b, c and f only. The opacity of a
  // group also dims the children in it.
  return all && `<g transform="matrix(${a} ${-b} ${-c} ${d} ${e} ${-f})" opacity="${node.opacity / 255}">${all}</g>`;
};

export const draw = (stage: HTMLElement): void => {
  const { width, height } = game.screen;
  stage.innerHTML = `<svg stroke-linejoin="round" viewBox="0 ${-height} ${width} ${height}" width="${innerWidth}" height="${innerHeight}">${drawn(game.root)}</svg>`;
};
