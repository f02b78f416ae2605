import { Figure } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Wardrobe } from './Wardrobe';

/** Nobody wears it, and everybody runs. */
export const Premiere = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.corridor} />
    <Sprite picture={art.runaway} x={240} y={250} scale={0.84} />
    <node name="nobody" y={278} scale={1.62}>
      <ClipPlayer usual="float" auto />
      <Wardrobe />
      <Sprite picture={art.hollow} />
    </node>
    <Figure name="watchman" who="guard" mood="scared" pose="run" facing="left" x={-232} y={-210} scale={0.98} />
    <Figure name="dead" who="zombie" mood="crying" pose="run" x={236} y={-210} scale={0.98} />
    <Figure name="rider" who="ghost" pose="hide" mood="scared" x={4} y={-196} scale={0.94} shadow={false} />
    <Figure name="escort" who="charmer" mood="laughing" pose="cheer" y={-470} scale={0.9} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
