import { Figure, Prop, Room, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { Doors } from './doors';
import * as art from './drawings';
import { GHOST, GROOM } from './people';

/** Whoever makes trouble at a wedding. */
export const Kids = (): Markup => (
  <node name="kids" active={false}>
    <Room wall="wallpaper" tone="pink" floor="planks" light="day" />
    <Figure who="charmer" look={GROOM} pose="sitFloor" mood="weepy" x={0} y={-250} scale={1.7}>
      <Sprite picture={art.bib} y={56}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Figure who="boy" mood="laughing" x={-250} y={-330} scale={1.1} />
    <Figure who="girl" mood="smug" x={250} y={-330} scale={1.1} />
    <Sprite picture={art.tinyTable} y={-420} scale={1.5} />
    <Sprite picture={art.juice} y={-290} scale={1.5} />
  </node>
);

/** He looks for her through ten doors. */
export const Poster = (): Markup => (
  <node name="end" active={false}>
    <Room wall="wallpaper" tone="pink" floor="planks" light="evening" carpet={null} />
    <Sprite picture={art.rug} x={0} y={-100} scale={1.2} />
    <node y={44} scale={1.24}>
      <Sprite picture={art.hall} y={130} scale={0.66} />
      <Sprite picture={art.halo} x={24} y={136} />
      <Prop of="candle" size={96} x={24} y={80} />
      <Doors isOpen />
    </node>
    <Figure who="ghost" look={GHOST} hold={{ L: 'bouquet' }} mood="winking" pose="wave" x={182} y={-270} scale={1.62} />
    <Figure name="groom" who="charmer" look={GROOM} pose="kick" facing="left" mood="puzzled" x={-130} y={-400} scale={1.4}>
      <Sprite picture={art.tutu}>
        <Worn on="hip" />
      </Sprite>
      <Sprite picture={art.bow} y={66} scale={0.8}>
        <Worn on="chest" />
      </Sprite>
      <BubbleAt place="end/words" />
    </Figure>
    <node name="words" x={-230} y={196} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
