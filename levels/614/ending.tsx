import { Clothes, Figure, Nature, Worn } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** There was a bed after all. 哼哼 has five blankets for him, and each fits a piglet. */
export const Sty = () => (
  <>
    <Nature land="harvest" light="afternoon" bare />
    <Sprite picture={art.styUpClose} y={-330} />
    <node y={-196}>
      <ClipPlayer usual="breathe" auto />
      <Figure name="guest" who="father" costume="farmer" look={{ hat: null }} mood="asleep" pose="lie" x={-4} y={-36} scale={1.16} shadow={false}>
        <Sprite picture={art.mask} x={-4} y={24} scale={1.1}>
          <Worn on="face" />
        </Sprite>
      </Figure>
      <Sprite picture={art.tuckedIn} x={-22} y={8} scale={0.92} />
      <Clothes of={{ hat: 'straw' }} size={150} x={-56} y={46} />
    </node>
    <Sprite picture={art.strawInFront} y={-290} />
    <Sprite name="tucking" picture={art.tucking} x={214} y={-440} />
    <Sprite picture={art.lastOne} x={206} y={-346} angle={8}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <PanelBar />
  </>
);
