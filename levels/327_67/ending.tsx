/*
 * Builds the closing picture as one node that starts inactive, so none of it shows until something
 * switches it on. The house, the car and the figures have fixed places, while the scenery that
 * came down is laid out from a table.
 */
import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Car } from './Car';
import * as art from './drawings';

/**
 * A row is an index into art.scenery, then x, y and angle: the first lays picture 9 at -300, -150,
 * turned by 70.
 */
const FALLEN = [
  [9, -300, -150, 70],
  [3, -190, -390, -14],
  [10, 40, -420, 100],
  [8, -316, -330, -30],
  [11, 330, -150, 50],
  [4, 316, -400, -24],
  [6, 120, -168, 110],
] as const;

/** Their own front door. */
export const Arrival = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.yard} y={40} />
    <Sprite picture={art.home} y={40} />
    <Thing of="door" look="open" x={256} y={44} />
    <Figure name="landlady" who="granny" mood="smug" hold={{ L: 'key' }} x={262} y={34} scale={1} />
    <Car x={-70} y={-60} scale={1.14} mood="shocked" />
    {FALLEN.map(([i, x, y, angle]) => (
      <Sprite picture={art.scenery[i] ?? null} x={x} y={y} angle={angle} scale={1.1} />
    ))}
    <Figure name="payee" who="grandpa" mood="dizzy" pose="sitFloor" x={-80} y={-420} scale={1.15} />
    <Sprite picture={art.invoice} x={176} y={-296} angle={5} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
