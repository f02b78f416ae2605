import { Figure } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Wardrobe } from './Wardrobe';

/** Nobody wears it, and everybody runs. */
export const Premiere = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.corridor} />
    <Figure name="watchman" who="guard" mood="scared" pose="run" facing="left" x={-262} y={-170} scale={0.86} />
    <Figure name="dead" who="zombie" mood="crying" pose="run" x={262} y={-170} scale={0.86} />
    <node name="nobody" y={240} scale={2}>
      <ClipPlayer usual="float" auto />
      <Wardrobe />
      <Sprite picture={art.hollow} />
    </node>
    <Figure name="rider" who="ghost" mood="crying" pose="cuddle" x={48} y={-372} scale={1.2} shadow={false} />
    <Figure name="escort" who="charmer" mood="laughing" pose="cheer" x={-110} y={-470} scale={1.05} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
