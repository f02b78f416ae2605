import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { CAMPING, reel } from './drawings';
import { guises } from './guises';

/** One of the two; only the seat tells them apart. */
export const Father = ({ name, x }: { name: string; x: number }): Markup => (
  <Figure name={name} who="father" twin="father" look={CAMPING} pose="secretive" light="evening" x={x} y={-170} scale={0.86} active={false}>
    <Guises of={guises} />
    <node name="tape">
      <Worn on="load" />
      <ClipPlayer usual="turn" auto />
      <Sprite picture={reel} x={52} />
    </node>
    <Thing name="hen" of="hen" look="startled" light="evening" y={-8}>
      <Worn on="thingL" />
    </Thing>
    <node name="cap" width={110} height={70} y={90}>
      <Worn />
    </node>
    <node name="trousers" width={60} height={120} x={26} y={70} />
    <node name="elbow" width={70} height={90} x={-62} y={190} />
  </Figure>
);
