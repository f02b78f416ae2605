import { Figure, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { guises } from './guises';

/** In three colours, as the box says. */
const flashes = clip({ opacity: { 0: 255, 0.16: 255, 0.2: 40, 0.36: 40, 0.4: 255 }, scale: { 0: 0.9, 0.2: 1.1, 0.4: 0.9 } }, { loops: true });

/** One of the two; only the seat tells them apart. */
export const Princess = ({ name, x }: { name: string; x: number }): Markup => (
  <Figure name={name} who="heroine" costume="palace" look={{ hair: 'palace' }} twin="princess" mood="calm" pose="prim" x={x} y={-176} scale={0.93}>
    <Guises of={guises} />
    {/* Lower down her words would be those of the guide, once a row of others stands on the wall. */}
    <BubbleAt place="./words" firm />
    <node name="words" y={470} />
    {/* Hair and hem count, too. */}
    <node name="rect" width={184} height={456} x={-4} y={226} />
    <node name="tassels">
      {/* All of the skirt; what the folded sleeves cover of it is theirs as long as they can be tapped. */}
      <node name="hem" width={150} height={190} y={94}>
        <Sprite picture={art.tassel} x={34} y={-38}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
      </node>
      <node name="sleeve" width={120} height={112} y={180}>
        <Sprite picture={art.tassel} y={-6}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
      </node>
    </node>
    <Sprite name="pearls" picture={art.pearls} y={-8}>
      <Worn on="face" />
      <ClipPlayer usual="popIn" auto />
    </Sprite>
    <Sprite name="flash" picture={art.flash} x={26} y={84} scale={0.7}>
      <Worn on="thingR" />
      <ClipPlayer clips={{ flashes }} auto />
    </Sprite>
    <Sprite name="buzz" picture={art.buzz} y={-20}>
      <Worn on="handL" />
      <ClipPlayer clips={{ flashes }} auto />
    </Sprite>
    <node name="beams">
      <Sprite picture={art.beamsLeft} y={4}>
        <Worn on="footL" />
        <ClipPlayer clips={{ flashes }} auto />
      </Sprite>
      <Sprite picture={art.beamsRight} y={4}>
        <Worn on="footR" />
        <ClipPlayer clips={{ flashes }} auto />
      </Sprite>
    </node>
  </Figure>
);
