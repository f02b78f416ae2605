import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** The one member of the family who loves to bring things back; behind him stands the house with all that has happened. */
export const BroughtBack = (): Markup => (
  <node name="end" active={false}>
    <Figure who="teacher" mood="happy" pose="receive" hold="pencil" facing="left" x={232} y={-400} scale={1} />
    <Figure who="boy" mood="crying" pose="cheer" x={-250} y={-400} scale={1} />
    <Thing of="dog" look="sits" x={-10} y={-440} scale={2.1} />
    <Sprite picture={art.sheaf} x={-6} y={-316} scale={1.15} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
