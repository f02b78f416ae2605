import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import { CAMPING, reel, wound } from './drawings';
import { guises } from './guises';

/** Faster and faster. */
const winds = clip({ angle: { 0: 0, 2.5: [1800, 'quadIn'], 5: 5400 } });
const wraps = clip({ opacity: { 0: 0, 0.8: 0, 2.2: 255 } });

/** One of the two; only the seat tells them apart. */
export const Father = ({ name, x }: { name: string; x: number }): Markup => (
  <Figure name={name} who="father" twin="father" look={CAMPING} pose="secretive" light="evening" x={x} y={-186} scale={0.94} active={false}>
    <Guises of={guises} />
    {/* Lower down his words would be those of 小满, once the tails stand behind the log. */}
    <BubbleAt place="./words" firm />
    <node name="words" x={20} y={425} />
    <node name="tape">
      <Worn on="load" />
      <Sprite picture={wound}>
        <ClipPlayer clips={{ wraps }} auto />
      </Sprite>
      <node>
        <ClipPlayer clips={{ winds }} auto />
        <Sprite picture={reel} x={66} />
      </node>
    </node>
    <Thing name="hen" of="hen" look="startled" light="evening" y={-8}>
      <Worn on="thingL" />
    </Thing>
    <node name="cap" width={154} height={104} x={8} y={124}>
      <Worn />
    </node>
    <node name="trousers" width={120} height={120} y={70} />
    <node name="elbow" width={70} height={112} x={-62} y={178} />
    {/* Whoever asks for his hands may well begin with the one that is seen. */}
    <node name="akimbo" width={70} height={112} x={62} y={178} />
  </Figure>
);
