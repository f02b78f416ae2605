/*
 * Draws the glass and stacks the pearls in rows of three, three and two, the last row shifted by
 * 10.
 */
import { type Markup, type NodeFields, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Their order is the order in which `steal` hides them: the top row, at 60, goes first.
 */
const PEARLS = [0, 1, 2, 3, 4, 5, 6, 7] as const;

/** The guard's, with eight pearls. */
export const Tea = (place: NodeFields): Markup => (
  <node name="tea" {...place}>
    <Sprite picture={art.glass} />
    <node name="pearls">
      {PEARLS.map((i) => (
        <Sprite picture={art.pearl} x={-21 + (i % 3) * 21 + (i > 5 ? 10 : 0)} y={i > 5 ? 18 : 60 - Math.floor(i / 3) * 21} />
      ))}
    </node>
  </node>
);
