/*
 * Picks one of three fixed trios at random and lines it up as laughing figures for the victory
 * popup, each with a move of its own.
 */
import { Figure } from 'art/components/Figure';
import type { MoveName } from 'art/figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';
import { RandomUtils } from 'services';

/**
 * The layout counts on three pairs to a row: indexes 0, 1 and 2 land on x -168, 0 and 168, the
 * middle one slightly larger.
 */
type Row = readonly (readonly [Actor, MoveName])[];

/** Who takes the bow. */
const ROWS: readonly Row[] = [
  [
    ['girl', 'jump'],
    ['boy', 'disco'],
    ['granny', 'wave'],
  ],
  [
    ['heroine', 'wave'],
    ['grandpa', 'disco'],
    ['ghost', 'hover'],
  ],
  [
    ['neighbour', 'disco'],
    ['boss', 'laugh'],
    ['mother', 'wave'],
  ],
];

/** Three of the troupe, beside themselves with joy. */
export const winners = (): Markup => {
  const row = ROWS[RandomUtils.getRandomInt(0, ROWS.length - 1)] ?? [];
  return row.map(([who, move], i) => <Figure who={who} move={move} mood="laughing" shadow={false} x={(i - 1) * 168} scale={i === 1 ? 0.86 : 0.78} />);
};
