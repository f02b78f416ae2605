import { Figure, Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { Heap } from 'kits/story/Heap';
import { BubbleAt } from 'kits/story/Speech';
import { chains, poster, torn } from './drawings';

/** What he has on, from all that frightens to nothing but himself. */
export const OUTFITS = {
  all: ['tub', 'stone', 'leftPumpkin', 'rightPumpkin', 'hat', 'chest', 'belly', 'ankle'],
  dry: ['stone', 'leftPumpkin', 'rightPumpkin', 'hat', 'chest', 'belly', 'ankle'],
  pumpkins: ['leftPumpkin', 'rightPumpkin', 'hat', 'chest', 'belly', 'ankle'],
  hat: ['hat', 'chest', 'belly', 'ankle'],
  chains: ['belly', 'ankle'],
  ankle: ['ankle'],
  nothing: [],
} as const;

const behind = <Thing name="stone" of="grave" x={-70} y={6} angle={8} scale={1.5} />;
const before = [
  ...Object.entries(chains).map(([name, picture]) => <Sprite name={name} picture={picture} y={20} />),
  <Prop name="leftPumpkin" of="jack-o-lantern" size={126} x={-80} y={-14} />,
  <Prop name="rightPumpkin" of="jack-o-lantern" size={120} x={80} y={-14} />,
  <Prop name="hat" of="jack-o-lantern" size={112} y={172} />,
  <Thing name="tub" of="bath" look="foam" x={4} y={216} scale={0.7} />,
];
const cart = <Thing of="trolley" scale={1.25} />;

/** A hotel's luggage trolley, and somebody who can't lift off it any more. */
export const Trolley = () => (
  <node name="trolley" scale={0.9}>
    {cart}
    <node name="heap" y={52}>
      <Heap of={OUTFITS} look="all" />
      {behind}
      <node name="floats">
        <Figure name="hero" who="ghost" mood="scared" shadow={false} scale={0.86}>
          <BubbleAt place="map/voice" />
        </Figure>
        <Sprite name="face" picture={poster} active={false} y={150} scale={0.9} />
      </node>
      {before}
      {/* Before all that he has on: one sees why it tears. */}
      <node name="torn" y={150} scale={0.9} active={false}>
        <Sprite name="tornLeft" picture={torn[0]} />
        <Sprite name="tornRight" picture={torn[1]} />
      </node>
    </node>
    <Thing name="again" of="bath" look="foam" active={false} x={4} y={330} scale={0.6} />
  </node>
);

/** All that he has got rid of. */
export const Pile = () => [
  cart,
  <node y={52}>
    {behind}
    {before}
  </node>,
];
