import { Figure, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Cat, Load } from './cats';
import * as art from './drawings';

/** All six are present, and look to the front. Behind them the last of the larder leaves. */
export const Assembled = (): Markup => (
  <node name="end" active={false}>
    <Room wall="bricks" tone="wood" floor="planks" light="evening" y={250} carpet={null} />
    <Thing of="blackboard" look="blank" y={548} w={560} h={130} />
    <Sprite picture={art.boardLater} y={548} scale={1.45} />
    <Sprite picture={art.beam} y={316} />
    <node y={332}>
      <Figure who="girl" mood="winking" move="tiptoe" facing="left" look={{ extras: ['glasses'], sewn: art.mouse }} x={-292} scale={0.5} />
      {[0, 1, 3, 4].map((no, i) => (
        <Load no={no} x={-150 + i * 146} />
      ))}
    </node>
    {[0, 1, 2].map((id) => (
      <Cat answers id={id} x={(id - 1) * 226} y={-14} scale={1.06} />
    ))}
    {[3, 4, 5].map((id) => (
      <Cat answers id={id} x={(id - 4) * 236} y={-404} scale={1.24} />
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
