import { Figure, Room, Thing, Worn } from 'art/components';
import { type Markup, Mask, Sprite } from 'engine';
import { GAPS, HIGH } from './boards';
import { frame, night, price } from './drawings';
import { SELLER } from './things';

/** The best door he has ever had. The seventh board has slipped, and through the gap she sells doors. */
export const Foot = (): Markup => (
  <node name="foot" active={false}>
    <Room wall="panels" floor="planks" light="evening" carpet={null} y={-150} scale={1.35} />
    <node x={-34} y={130} scale={1.8}>
      <Sprite picture={frame} />
      <node width={250} height={HIGH + 6}>
        <Mask />
        <Sprite picture={night} />
        <Figure name="through" {...SELLER} light="day" mood="cheeky" shadow={false} x={-30} y={-219} scale={0.85} />
      </node>
      {GAPS.slice(0, -1).map((y, i) => (
        <Sprite name={`board${i + 1}`} y={y} />
      ))}
      <Sprite name="board7" x={-8} y={-92} angle={-11} />
      <Sprite name="price" picture={price} x={112} y={-4} angle={9} scale={0.8} />
    </node>
    <Figure name="buyer" who="grandpa" costume="sage" look={{ shoes: 'bare' }} mood="weepy" pose="sit" x={226} y={-440} scale={1.12}>
      <Thing of="wallet" look="full" scale={0.8}>
        <Worn on="handL" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
