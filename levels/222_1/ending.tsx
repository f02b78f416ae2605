import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { CAST } from './cast';
import * as art from './drawings';

/** Five thousand years, and one button. */
export const Pressed = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.crossing} />
    {CAST.map(({ who, hold, ...look }, i) => (
      <Figure who={who} {...look} mood="shocked" listens={false} x={-90 + (i % 4) * 122 + (i > 3 ? -10 : 36)} y={i > 3 ? 60 : 200} scale={0.76} />
    ))}
    <Sprite picture={art.light} x={-262} y={350} scale={1.25} />
    <Sprite picture={art.redLamp} x={-262} y={350} scale={1.25} />
    <Sprite picture={art.bigButton} x={-190} y={-120} />
    <Figure who="granny" mood="smug" pose="point" facing="left" listens={false} x={120} y={-440} scale={1.6} />
    <Thing of="cat" look="sits" x={270} y={-430} scale={1.7} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
