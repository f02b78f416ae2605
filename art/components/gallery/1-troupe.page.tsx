/*
 * Lays out a figure for each entry of TROUPE, then twenty from `extra(0)` to `extra(19)`; a tap
 * changes only the view of the figure tapped.
 */
import { extra } from 'art/crowd';
import { NAMES, TROUPE } from 'art/troupe';
import { Figure } from '../Figure';
import { namesOf, type Page } from './exhibits';

/**
 * Three taps come full circle: front, side, back, front.
 */
const TURNS = { front: 'side', side: 'back', back: 'front' } as const;

/** A tap turns somebody round. */
const turn = (node: { the: (kind: typeof Figure) => Figure }): undefined => {
  const figure = node.the(Figure);
  figure.view = TURNS[figure.view];
};

export const page: Page = {
  title: '演员',
  columns: 5,
  rows: 4,
  exhibits: () => [
    ...namesOf(TROUPE).map((who) => ({ name: `${who} ${NAMES[who]}`, show: () => <Figure who={who} />, tap: turn })),
    ...Array.from({ length: 20 }, (_, i) => ({ name: `extra(${i})`, show: () => <Figure who={extra(i)} />, tap: turn })),
  ],
};
