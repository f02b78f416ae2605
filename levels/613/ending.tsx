import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** The one member of the family who loves to bring things back. */
export const BroughtBack = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.storm} />
    <Sprite picture={art.outside} y={40} scale={1.1} />
    <Figure who="mother" mood="smug" pose="sitHug" shadow={false} y={196} scale={0.36} />
    <Thing of="rowboat" look="drifting" x={250} y={-190} scale={1.2} />
    <Figure who="teacher" mood="happy" pose="receive" hold="pencil" facing="left" x={206} y={-330} scale={1.2} />
    <Figure who="boy" mood="crying" pose="cheer" x={-236} y={-330} scale={1.1} />
    <Thing of="dog" look="sits" x={-20} y={-390} scale={2.5} />
    <Sprite picture={art.sheaf} x={-16} y={-244} scale={1.3} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
