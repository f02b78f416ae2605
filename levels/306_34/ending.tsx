import { Figure, Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { coil, gala, horns, wings } from './cave';
import { DRAGON } from './dragons';
import { bundle } from './gold';

/** All of it is hers again, to keep. */
export const SavedAgain = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={gala} />
    <Sprite picture={wings} y={270} scale={2} />
    <Figure name="keeper" who="mother" look={DRAGON} mood="love" pose="stand" x={0} y={-92} scale={1.5} shadow={false} />
    <Sprite picture={bundle} y={-330} />
    <Sprite picture={coil} y={-330} />
    <Figure name="poor" who="boy" look={DRAGON} mood="crying" pose="stand" hold={{ R: 'red-envelope' }} x={-232} y={-440} scale={1.1} />
    <Prop of="coin" size={70} x={170} y={-440} />
    <Thing of="dog" look="sits" x={256} y={-440}>
      <Sprite picture={horns} y={98} />
    </Thing>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
