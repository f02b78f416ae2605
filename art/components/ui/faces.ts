import { SIZE } from 'art/people';
import type { Box } from 'engine';
import type { Figure } from '../Figure';

/** From the chin to the middle of a face, which reaches as far to each side. */
export const REACH = 42 * SIZE;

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
