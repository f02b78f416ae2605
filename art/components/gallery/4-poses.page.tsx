/*
 * Shows each pose of POSES on the same figure, which a tap turns to the other side.
 */
import { POSES } from 'art/figure';
import type { Node } from 'engine';
import { Figure } from '../Figure';
import { namesOf, type Page } from './exhibits';

const turn = (node: Node): undefined => {
  const figure = node.the(Figure);
  // Any facing but 'left' becomes 'left'.
  figure.facing = figure.facing === 'left' ? 'right' : 'left';
};

export const page: Page = {
  title: '姿势',
  columns: 5,
  rows: 5,
  exhibits: () => namesOf(POSES).map((pose) => ({ name: pose, show: () => <Figure who="charmer" pose={pose} />, tap: turn })),
};
