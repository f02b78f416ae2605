import { Figure, Thing } from 'art/components';
import type { MoodName } from 'art/figure';
import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

const onTop = { onTop: true } as const;
const CLIPS = {
  /** One more country. */
  hops: clip({ y: { 0.1: [16, 'quadOut'], 0.2: [0, 'quadIn'], 0.28: 8, 0.36: 0 } }, onTop),
  /** Nearly there, and then not. */
  leans: clip({ angle: { 0.2: [-4, 'quadOut'], 0.6: [2, 'sineInOut'], 0.8: 0 } }, onTop),
};
const rolls = clip({ x: { 1.1: [560, 'quadIn'] }, y: { 0.2: 30, 0.4: [-12, 'quadIn'] }, angle: { 1.1: -900 }, active: { 1.1: false } }, onTop);

/** A happy family with half its household, on the way to the sea. */
export const Car = ({ mood = 'happy', ...place }: NodeFields & { mood?: MoodName }): Markup => (
  <node name="car" width={500} height={240} anchorY={0} {...place}>
    <ClipPlayer clips={CLIPS} />
    <Sprite picture={art.shade} />
    <node name="roof" y={234}>
      <Sprite picture={art.rack} />
      <Sprite name="load" picture={art.load} />
      <Thing name="dog" of="dog" look="sits" x={-162} scale={0.52} />
    </node>
    <Figure name="boy" who="boy" mood={mood} pose="stand" x={-158} y={66} scale={0.52} />
    <Figure name="girl" who="girl" mood={mood} pose="stand" x={-64} y={66} scale={0.52}>
      {/* Beside the car they would hang at her father's window. */}
      <BubbleAt place="../words" firm />
    </Figure>
    <node name="words" x={-6} y={350} />
    <Figure name="mother" who="mother" mood={mood} pose="stand" x={30} y={28} scale={0.48} />
    <Figure name="father" who="father" mood={mood} pose="stand" x={122} y={26} scale={0.48} />
    <Sprite picture={art.car} />
    {/* Up to the windows: whoever looks out of one answers for himself. */}
    <node name="side" x={6} y={77} width={492} height={126} />
    {[-150, 156].map((x, i) => (
      <Sprite name={`cap${i + 1}`} picture={art.cap} x={x} y={34}>
        <ClipPlayer clips={{ rolls }} />
      </Sprite>
    ))}
  </node>
);
