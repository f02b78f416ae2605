/*
 * Builds the closing picture, which starts inactive. Two ropes hang at y 504 and 266, and the
 * snapshot in each place is number row * 3 + i, so photos 0 to 2 are above 3 to 5. The middle ones
 * hang straight and the outer ones tilt, the other way round on the second rope. The sleepers and
 * the wakeful one are placed after the ropes.
 */
import { Figure, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { POSE, peg, rope, trigger } from './drawings';
import { costumeIn } from './family';
import { snapshots } from './snapshots';

/**
 * What photo 6 wears, spread into all five figures so that they match it.
 */
const pyjamas = { costume: costumeIn(6) };

/** The whole family under all their photos, and one of them knows how it is done. */
export const Tonight = (): Markup => (
  <node name="tonight" active={false}>
    <Room wall="stripes" floor="planks" light="evening">
      <Thing of="floorLamp" x={-300} />
      <Thing of="sofa" w={520} tone="coral" />
    </Room>
    {[504, 266].map((y, row) => [
      <Sprite picture={rope} y={y} />,
      [0, 1, 2].map((i) => (
        <node x={(i - 1) * 234} y={y} angle={(i - 1) * (row ? 2 : -2)}>
          <Sprite picture={snapshots[row * 3 + i] ?? null} />
          <Sprite picture={peg} />
        </node>
      )),
    ])}
    <Figure who="father" {...pyjamas} mood="asleep" x={-128} y={-330} scale={0.92} />
    <Figure who="granny" {...pyjamas} mood="cheeky" x={140} y={-330} scale={0.92} />
    <Figure who="mother" {...pyjamas} mood="laughing" pose={POSE} y={-330} scale={0.92} />
    <Figure who="girl" {...pyjamas} mood="asleep" x={-246} y={-370} scale={0.92} />
    <Figure who="boy" {...pyjamas} mood="asleep" x={246} y={-370} scale={0.92} />
    <Thing name="star" of="dog" look="sits" x={16} y={-426} scale={1.8} />
    <Sprite picture={trigger} x={16} y={-322} scale={0.92} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
