import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Gentleman, Schooldog } from './things';

/** One small jump for a bus. */
export const Landing = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="morning" y={200} bare />
    <Sprite picture={art.moon} x={-210} y={440} scale={0.5} />
    <Sprite picture={art.rocket} x={30} y={-20} angle={-9} scale={1.05} />
    <Sprite picture={art.smoke} x={20} y={-30} scale={1.1} />
    <Sprite picture={art.village} x={-214} y={-40} scale={1.3} />
    <Sprite picture={art.cabbages} x={-300} y={-130} />
    <Figure name="astronaut" who="grandpa" costume="space" mood="happy" pose="point" x={-60} y={-410} scale={1.15} />
    <Sprite picture={art.flag} x={-230} y={-400} scale={1.2} />
    <node x={262} y={-190} scale={0.8}>
      <Gentleman />
    </node>
    <Schooldog x={112} y={-434} />
    <Thing of="hen" look="startled" x={262} y={-420} scale={1.3}>
      <ClipPlayer usual="jump" auto />
    </Thing>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
