import { Figure, Room, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { BubbleAt } from 'kits/story/Speech';
import { abdomen_sprite, CULPRIT, cream, GRANDPA } from './figures';

/** They dance, and both have been at the cake. */
export const Success = () => (
  <node name="success" y={-226} active={false}>
    <Figure name="grandpa" who={{ ...GRANDPA, hold: {}, sewn: [cream] }} move="plaza" mood="love" x={-128} scale={1.34}>
      <BubbleAt place="success/words" firm />
    </Figure>
    {/* Above him: beside him is her head. */}
    <node name="words" x={-176} y={544} />
    <Figure name="granny" who={CULPRIT} move="plaza" mood="laughing" x={146} scale={1.34} />
    <Confetti amount={60} y={300} />
  </node>
);

/** Fifty years of bowls. */
export const Fail = () => (
  <node name="fail" active={false}>
    <Room name="kitchen" wall="tiles" floor="tiles">
      <Thing of="wallCupboard" x={-180} y={330} />
      <Figure name="granny" who="granny" pose="hips" mood="angry" x={70} y={-220} scale={1.1} />
      <Thing of="table" w={700} y={-420} />
    </Room>
    {[-290, -170, 190, 300].map((x, i) => (
      <node x={x} y={-270}>
        <Thing of="dishes" look="dirty" />
        <Thing of="dishes" look="dirty" y={88} scaleX={-1} />
        {i % 2 ? null : <Thing of="dishes" look="dirty" y={176} />}
      </node>
    ))}
    <Figure who="grandpa" costume="apron" look={{ sewn: abdomen_sprite[1]?.sewn ?? [] }} mood="crying" hold="sponge" x={-40} y={-600} scale={1.1} />
  </node>
);
