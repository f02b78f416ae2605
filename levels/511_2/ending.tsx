import { Figure, Thing, Within } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Sage } from './sages';

/** All of them have gone to so much trouble, and it would have been free. */
export const Shore = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.painting} y={-265} scaleX={1.1} scaleY={2.1} />
    <Sprite picture={art.poster} y={478} />
    <Thing of="rocketPack" x={186} y={150} scale={0.9} />
    <Thing of="featherWings" tone="orange" x={66} y={210} scale={0.7} />
    <Sage hat="straw" mood="shocked" x={-292} y={50} scale={0.8} />
    <Sage hat="official" mood="crying" x={-174} y={50} scale={0.8} />
    <Sage hat="kerchief" mood="puzzled" x={-56} y={50} scale={0.8} />
    <Sage hat="halo" mood="weepy" x={66} y={50} scale={0.8} />
    <Sage hat="party" mood="dizzy" x={186} y={50} scale={0.8} />
    <Sage hat="toque" mood="furious" x={298} y={50} scale={0.8} />
    <Sprite picture={art.fish} x={-214} y={-300} scale={1.15} />
    <Sage hat="emperor" mood="shocked" pose="crossLegged" x={-214} y={-236} scale={0.96} shadow={false} />
    <Thing of="waterline" x={250} y={-250} scale={1.1}>
      <Within>
        <Sage hat="shower" mood="bored" y={-150} scale={0.95} />
      </Within>
    </Thing>
    <Thing name="boat" of="rowboat" x={36} y={-390} scale={1.3}>
      <Within>
        <Figure who="granny" mood="smug" hold={{ R: 'sunflower' }} y={14} scale={0.8} />
      </Within>
    </Thing>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
