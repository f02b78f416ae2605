import { Figure, Nature, Prop } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { type Lady, LadyNode, MASKED } from './ladies';

/** All eight, without a hat before a face: x, y, size. */
const CREW: readonly (readonly [lady: Lady, x: number, y: number, scale: number])[] = [
  ['guonvshi', -222, 62, 0.8],
  ['hainvshi', -74, 70, 0.8],
  ['bainvshi', 76, 74, 0.84],
  ['fangnvshi', 218, 50, 0.78],
  ['xunvshi', -262, -156, 0.84],
  ['yunvshi', -124, -150, 0.88],
  ['yinvshi', 134, -156, 0.84],
  ['xianvshi', 266, -156, 0.84],
];

/** The finish: the boat is first, and the pier second. */
export const Finish = (): Markup => (
  <node name="end" active={false}>
    <Nature land="river" light="day" y={300} />
    <Sprite picture={art.lake} y={390} />
    <Prop of="chequered-flag" size={170} x={-276} y={330} />
    <Prop of="chequered-flag" size={170} x={276} y={330} />
    <node y={386}>
      <Sprite picture={art.pier} scale={1.06} />
      <Figure who="guard" pose="sitGasp" mood="shocked" x={-136} y={26} scale={0.6} />
      <Figure who="boy" pose="sitCheer" mood="laughing" hold="dumpling" x={136} y={26} scale={0.68} />
    </node>
    <Sprite picture={art.deck} y={-116} />
    <Sprite picture={art.taut} x={-154} y={384} />
    <Figure who="father" mood="shocked" pose="sitRaise" look={{ hat: 'headband' }} y={262} scale={0.66} />
    <Sprite picture={art.drum} y={208} scale={0.8} />
    {CREW.map(([lady, x, y, scale]) => (
      <node x={x} y={y} scale={scale}>
        {lady === 'yinvshi' ? <Figure who={MASKED} mood="winking" pose="sitCheer" shadow={false} /> : <LadyNode lady={lady} isNamed={false} />}
      </node>
    ))}
    <Sprite picture={art.bow} y={-122} />
    <Sprite picture={art.foam} y={-440} />
    <Sprite picture={art.head} y={-414} scale={0.98} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
