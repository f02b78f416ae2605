import { Figure, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Desk } from './desks';
import * as art from './drawings';

/** All sit right at last. Two rows of them fit into the door. */
const BACK = [8, 1, 2, 3, 7];
const FRONT = [4, 9, 6, 5, 10];

/** Evening, before the school: who is waiting for whom? */
export const PickedUp = (): Markup => (
  <node name="door" active={false}>
    <Room wall="plain" tone="sky" floor="planks" light="evening" y={420} carpet={null} />
    {[BACK, FRONT].map((row, i) => row.map((no, k) => <Desk isSolved no={no} x={(k - 2) * 122 + 8} y={252 - i * 190} scale={0.68} />))}
    <Sprite picture={art.doorway} />
    {[-178, 178].map((x) => (
      <Thing of="stool" x={x} y={-392} scale={1.1} />
    ))}
    <Figure who="girl" mood="bored" pose="sit" x={-178} y={-384} scale={1.62} />
    <Figure who="boy" mood="puzzled" pose="sit" look={{ extras: ['watch'] }} x={178} y={-384} scale={1.62} />
    <Thing of="thermosCup" look="open" x={-24} y={-410} scale={1.1} />
    <Thing of="thermosCup" x={42} y={-420} scale={1.1} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
