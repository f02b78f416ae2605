import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Sparks } from 'kits/swap/parts';
import * as art from './drawings';

const onTop = { onTop: true } as const;
const rolls = (way: 1 | -1) => clip({ scaleX: { 0.14: 0.1, 0.28: 1 }, angle: { 0.14: 9 * way, 0.5: [0, 'backOut'] } }, onTop);
const spins = clip({ scaleX: { 0.12: 0, 0.24: -1, 0.36: 0, 0.48: 1, 0.6: 0, 0.72: -1, 0.84: 0, 0.96: 1 } }, onTop);
const bumps = clip({ x: { 0.08: 0, 0.14: -26, 0.4: 0 }, angle: { 0.1: 8, 0.24: -5, 0.4: 0 } }, onTop);
const pushes = clip({ y: { 0.18: 8, 0.5: 0, 1.1: 0 }, angle: { 0.18: 2.5, 0.6: 0, 1.1: 0 } }, { onTop: true, loops: true });

/** 美玲 on wheels, with all that makes a boss, or doesn't. */
export const Mother = (): Markup => (
  <node name="chair">
    <ClipPlayer clips={{ left: rolls(1), right: rolls(-1), spins, bumps }} />
    <node name="seat">
      <ClipPlayer clips={{ pushes }} auto />
      <Sprite name="rays" picture={art.rays} y={196} scale={0.62} active={false}>
        <ClipPlayer usual="turn" auto />
      </Sprite>
      <Sparks />
      <Thing of="officeChair" look="boss" scale={1.5} />
      <Figure name="hero" who="mother" costume="blouse" pose="sit" mood="sleepy" y={68} scale={0.9} shadow={false}>
        <Sprite name="stain" picture={art.stain} y={24} active={false}>
          <Worn on="chest" />
        </Sprite>
        <node name="bunnies" active={false}>
          <Sprite picture={art.bunny}>
            <Worn on="footL" />
          </Sprite>
          <Sprite picture={art.bunny}>
            <Worn on="footR" />
          </Sprite>
        </node>
        <Sprite name="slices" picture={art.slices} y={20} active={false}>
          <Worn on="face" />
        </Sprite>
        <Prop name="case" of="briefcase" size={104} isCentred x={-70} y={62} angle={-6} active={false} />
        <Sprite name="shopping" picture={art.shopping} x={-76} y={70} active={false} />
      </Figure>
      <Sprite name="cloud" picture={art.cloud} y={390} scale={0.66} active={false}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </node>
  </node>
);
