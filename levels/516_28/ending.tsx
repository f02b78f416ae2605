import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { PLACES } from './places';

/** All stars are back. Nobody has asked for the lamp. */
export const Moonlit = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.night} />
    <Sprite picture={art.milkyWay} x={-420} y={400} scale={0.8} />
    {PLACES.map((_, i) => (
      <Sprite picture={art.lit[i] ?? null} x={-290 + (i % 5) * 146} y={i < 5 ? 560 : 470} scale={0.8} />
    ))}
    <Sprite picture={art.moon} y={120} />
    <Figure who="grandpa" mood="shocked" pose="cheer" y={-380} scale={1.3} />
    <Sprite picture={art.label} y={-250} scale={1.06} />
    <Figure who="boy" costume="pyjamas" mood="bored" pose="point" x={-262} y={-380} scale={1} />
    <Figure who="granny" mood="laughing" pose="hips" x={262} y={-380} scale={1} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
