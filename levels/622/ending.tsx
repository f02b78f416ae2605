import { Figure, Room, Thing, Worn } from 'art/components';
import { type Markup, Mask, Sprite } from 'engine';
import { GAPS } from './boards';
import { frame, price } from './drawings';
import { SELLER } from './things';

/** The best door he has ever had. She comes through the seventh board, and sells doors. */
export const Foot = (): Markup => (
  <node name="foot" active={false}>
    <Room wall="panels" floor="planks" light="evening" carpet={null} y={-150} scale={1.35} />
    <node x={-34} y={130} scale={1.8}>
      <Sprite picture={frame} />
      {GAPS.slice(0, -1).map((y, i) => (
        <Sprite name={`board${i + 1}`} y={y} />
      ))}
      <node name="through" y={64} width={320} height={216}>
        <Mask />
        <Figure {...SELLER} light="day" mood="laughing" shadow={false} y={-372} scale={1.22} />
      </node>
      <Sprite name="board7" x={-8} y={-66} angle={-11} />
      <Sprite name="price" picture={price} x={110} y={34} angle={9} scale={0.8} />
    </node>
    <Figure name="buyer" who="grandpa" costume="sage" look={{ shoes: 'bare' }} mood="weepy" pose="sitGasp" x={226} y={-440} scale={1.12}>
      <Thing of="wallet" look="full" scale={0.8}>
        <Worn on="handL" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
