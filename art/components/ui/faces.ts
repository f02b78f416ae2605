import { SIZE } from 'art/people';
import { type Box, game, type Node } from 'engine';
import { Figure } from '../Figure';

/** From the chin to the middle of a face, which reaches as far to each side. */
export const REACH = 42 * SIZE;

const facesBelow = (node: Node): Box[] => {
  if (!node.active) return [];
  const figure = node.get(Figure);
  return [...(figure ? [faceOf(figure)] : []), ...node.children.flatMap(facesBelow)];
};

/** On the canvas, without hair and hat. */
export const faceOf = (figure: Figure): Box => {
  const chin = figure.placeOf('face');
  const turn = (chin.angle * Math.PI) / 180;
  const middle = figure.node.toWorld({ x: chin.x - Math.sin(turn) * REACH, y: chin.y + Math.cos(turn) * REACH });
  const { a, b } = figure.node.worldMatrix();
  const reach = REACH * Math.hypot(a, b);
  return { x: middle.x - reach, y: middle.y - reach, width: 2 * reach, height: 2 * reach };
};

/** Hair, hats and ears. */
const HAIR = 0.45;
/** The same with all that belongs to a head. */
export const headOf = (figure: Figure): Box => {
  const { x, y, width, height } = faceOf(figure);
  return { x: x - 0.15 * width, y, width: 1.3 * width, height: (1 + HAIR) * height };
};

export const shared = (from: number, length: number, otherFrom: number, otherLength: number): number =>
  Math.max(0, Math.min(from + length, otherFrom + otherLength) - Math.max(from, otherFrom));

/** How much of people's faces some boxes of the canvas would hide, in canvas units: the sum of all, box by box. */
export const hiddenBy = (boxes: readonly Box[]): number[] => {
  const faces = facesBelow(game.root);
  return boxes.map(({ x, y, width, height }) =>
    faces.reduce((sum, face) => sum + shared(x, width, face.x, face.width) * shared(y, height, face.y, face.height), 0),
  );
};
