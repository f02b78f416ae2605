import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Water } from 'kits/story/Water';
import { clouds } from './cloud';
import * as art from './drawings';
import { lake, oars, sail, slogan, surge } from './field';

/** He is so moved at parting that it rains and rains. */
export const Farewell = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={lake} />
    <node y={70}>
      <ClipPlayer usual="float" auto />
      <Figure who="charmer" costume="sport" look={clouds.candy} mood="crying" pose="wave" x={10} y={20} scale={1.2}>
        <Water of={art.jets} y={50} scale={1.3}>
          <Worn on="fringe" />
        </Water>
      </Figure>
    </node>
    <Thing of="scarecrow" x={-262} y={-200} scale={0.74} />
    <Prop of="ring-buoy" size={124} x={-262} y={-200} />
    <Sprite picture={sail.far} x={30} y={-300} />
    <Water of={art.rain} x={30} y={60} scale={1.2} />
    <Sprite picture={slogan} x={30} y={64} />
    <Figure who="grandpa" look={{ hat: 'straw', hold: oars }} mood="shocked" pose="shrug" x={30} y={-480} scale={1.16} />
    <Sprite picture={sail.near} x={30} y={-300} />
    <Sprite picture={surge} />
    <Prop of="frog" size={100} x={-262} y={-390} />
    <Prop of="luggage" size={70} x={-180} y={-400} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
