/*
 * Draws the van as one node that holds its body, a masked window for the neighbour, the loaded
 * hold, the door and two wheels. The door has the same place as the hold, (-52, 30), so the two
 * must be moved together.
 */
import { Figure, Prop, Thing } from 'art/components';
import { Mask, Sprite } from 'engine';
import { Rolls } from 'kits/ride/Ride';
import * as art from './drawings';

/**
 * Height and radius are fixed here, so both wheels stay level.
 */
const Wheel = ({ x }: { x: number }) => (
  <Thing of="wheel" look="car" x={x} y={30}>
    <Rolls radius={29} />
  </Thing>
);

/** It brings the sutras back. */
export const Van = () => (
  <node name="van" x={220} y={104} scale={0.72}>
    <Sprite picture={art.van} />
    <node x={104} y={98} width={64} height={56} anchorY={0}>
      <Mask />
      <Figure name="neighbour" who="neighbour" y={-130} scale={0.5} mood="cheeky" shadow={false} />
    </node>
    <node x={-52} y={30}>
      <Sprite picture={art.hold} />
      <Thing of="pig" scale={0.62} y={8} />
      <Sprite picture={art.napkin} y={46} />
      <Prop of="steaming-bowl" size={44} x={46} y={8} />
    </node>
    <Sprite name="door" picture={art.door} x={-52} y={30} />
    <Wheel x={-110} />
    <Wheel x={110} />
  </node>
);
