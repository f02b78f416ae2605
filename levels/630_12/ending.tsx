import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Ten suns are off duty, and he has slept in. Who is left in the sky? */
export const Bedtime = (): Markup => (
  <node name="end" active={false}>
    <Nature land="nightSky" light="night" />
    <Sprite picture={art.heaven} />
    <Sprite name="moon" picture={art.moon} x={110} y={392} scale={1.12}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    <Sprite picture={art.hill} y={-90} />
    <Prop of="bow-and-arrow" size={170} isCentred x={-2} y={40} />
    <Figure who="father" costume="hero" mood="love" pose="offer" x={-176} y={-190} scale={1.24} />
    <Thing of="stool" x={196} y={-200} scale={1.1} />
    <Figure who="mother" costume="palace" mood="bored" pose="sit" hold="watermelon" x={196} y={-190} scale={1.2} />
    {[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => (
      <Sprite picture={art.asleep} x={-268 + (i % 5) * 134 + (i < 5 ? 0 : 4)} y={i < 5 ? -232 : -316} scale={i < 5 ? 0.84 : 0.98}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
    <Sprite picture={art.blanket} y={-392} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
