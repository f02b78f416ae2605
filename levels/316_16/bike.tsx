import { Figure, Thing } from 'art/components';
import { sewnOn } from 'art/figure/sewn';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Rolls } from 'kits/ride/Ride';
import * as art from './drawings';

const shudders = clip({ y: { 0.06: 2, 0.14: -1, 0.2: 0 } }, { onTop: true, loops: true });

const Wheel = ({ name, x }: { name: string; x: number }) => (
  <Thing name={name} of="wheel" look="bike" scale={1.42} x={x} y={66}>
    <Rolls radius={66} />
  </Thing>
);

interface Plan {
  /** What is too heavy bends it. */
  angle?: number;
  /** On the rack, behind the two. */
  behind?: Markup;
  /** What the master wears and holds. */
  master?: Markup;
  /** What the rider wears. */
  rider?: Markup;
  /** Before them all. */
  children?: Markup;
}

/** Round ears, and fur all over. */
export const MONKEY: Figure['look'] = { hair: 'tousled', hairColour: 'chestnut', sewn: [sewnOn('fringe', art.ears)] };

/** Its wheels meet the road at (0, 0), and it goes to the right. */
export const Bike = ({ angle = 0, behind, master, rider, children }: Plan) => (
  <node name="bike" angle={angle}>
    <ClipPlayer clips={{ shudders }} auto />
    {behind}
    <Wheel name="wheel1" x={-105} />
    <Wheel name="wheel2" x={115} />
    <Sprite picture={art.frame} />
    <Figure name="master" who="guard" costume="monk" look={{ hair: 'none' }} pose="sitRaise" mood="smug" x={-140} y={96} scale={0.95} shadow={false}>
      {master}
    </Figure>
    <Figure name="rider" who="boy" costume="fur" look={MONKEY} move="pedal" mood="bored" x={-34} y={84} scale={0.92} shadow={false}>
      {rider}
    </Figure>
    {children}
  </node>
);
