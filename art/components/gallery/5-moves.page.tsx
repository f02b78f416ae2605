/*
 * Shows each move of MOVES on the same figure, which a tap turns to its back or its front.
 */
import { MOVES, type Move } from 'art/figure';
import type { Node } from 'engine';
import { Figure } from '../Figure';
import { namesOf, type Page } from './exhibits';

const turn = (node: Node): undefined => {
  const figure = node.the(Figure);
  figure.view = figure.view === 'front' ? 'back' : 'front';
};
/**
 * A period of 2 with some speed reads "2 s →"; a speed of 0 leaves out the arrow.
 */
const words = ({ period, speed }: Move): string => `${period} s${speed ? ' →' : ''}`;

export const page: Page = {
  title: '动作',
  columns: 5,
  rows: 4,
  exhibits: () =>
    namesOf(MOVES).map((move) => ({ name: `${move} ${words(MOVES[move])}`, show: () => <Figure who="heroine" move={move} />, tap: turn })),
};
