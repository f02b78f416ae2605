import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import * as art from './drawings';

/** Why he has been sitting there for three thousand years. */
export const StillWaiting = () => (
  <node name="end" active={false}>
    <Sprite picture={art.tomb} />
    {[-1, 1].map((side) => (
      <Prop of="fire" size={120} x={side * 292} y={380}>
        <ClipPlayer usual="flicker" auto />
      </Prop>
    ))}
    <Sprite picture={art.occupied} y={520} />
    <Sprite picture={art.bigThrone} y={-190} scale={1.3} />
    <Sprite picture={art.bowl} y={-270} scale={1.4} />
    <Figure who="charmer" costume="emperor" mood="crying" pose="sit" shadow={false} y={-176} scale={1.55} />
    <Thing of="paperHolder" look="empty" x={270} y={230} scale={1.4} />
    <Sprite picture={art.trail} x={274} y={200} />
    <Figure who="teacher" look={{ hat: 'straw' }} mood="shy" pose="hide" x={-246} y={-262} scale={1.12} />
    <Figure who="boy" mood="laughing" x={262} y={-240} scale={1.05} />
    <Thing of="dog" x={-166} y={-430} scale={1.4}>
      <Sprite picture={art.wrap} y={4} />
    </Thing>
    <Prop of="roll-of-paper" size={110} x={10} y={-440} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
