/*
 * Draws the goods and the two people who wait for them. Each person has two states: in want, with
 * a thought beside her head and her things hidden, or `happy`, with all of them around her. Goods
 * keeps each thing under its own name, so that a `load` can show just one, and the controller
 * reaches the other parts by paths such as `nvren/name/wish` or `xiaohai/fd1`. The `rect` of each
 * is the box that a falling parcel has to touch.
 */
import { Figure, Thing } from 'art/components';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { beam, bigFlowers, shivers, thought } from './drawings';

/** What there is in parcels, around (0, 0). */
export const Goods = (): Markup => [
  <Thing light="evening" name="armchair" of="armchair" tone="teal" y={-80} />,
  <Thing light="evening" name="tent" of="tent" y={-80} />,
  <Thing light="evening" name="wok" of="wok" y={-40} scale={1.1} />,
  <Thing light="evening" name="torch" of="torch" y={-28} scale={1.2} />,
  <Sprite name="quilt" picture={bigFlowers} y={2} />,
  <Thing light="evening" name="bottle" of="hotWaterBottle" y={-60} scale={1.1} />,
  <Thing light="evening" name="noodles" of="bowl" look="noodles" y={-50} scale={1.4} />,
];

/** Of what somebody thinks: behind the head, which may lean over to it. */
const Wish = ({ y }: { y: number }): Markup => (
  <node name="name" x={-134} y={y}>
    <Sprite name="wish" picture={thought}>
      <ClipPlayer usual="float" auto />
      <KeptFree />
      <node name="load" scale={0.52}>
        <Goods />
      </node>
    </Sprite>
  </node>
);

/** Above the head, and never before the bear: a bubble that made room for him who runs to and fro behind them would soon be his. */
const Aloud = (): Markup => <BubbleAt place="../words" firm />;

/**
 * All fields but `happy` go to the outer node, so the name by which the controller finds somebody
 * comes from here, and `scale` scales her with all her things.
 */
interface Plan extends NodeFields {
  /** She has got everything. */
  happy?: boolean;
  scale?: number;
}

/**
 * The happy one has no Wish at all, so `name/wish` can be looked up only while she is in want.
 * `words` has to stay beside the Figure, because the bubble looks for it at `../words`. `rect`
 * stands on the ground and is 270 high, 40 more than the girl's, so a parcel touches her a little
 * earlier. The controller takes the name of its parent for the taker, so it must stay a direct
 * child.
 */
export const Mother = ({ happy = false, ...place }: Plan): Markup => (
  <node {...place}>
    <Thing light="evening" name="armchair" of="armchair" tone="teal" active={happy} scale={1.4} />
    <Sprite name="fd2" picture={shivers} active={false} y={170}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    {!happy && <Wish y={196} />}
    <Figure name="mother" who="mother" {...(happy ? { pose: 'sit', mood: 'laughing', y: 62 } : { mood: 'weepy' })} scale={0.8}>
      <Aloud />
    </Figure>
    <node name="words" x={56} y={340} />
    <Thing light="evening" name="wok" of="wok" active={happy} x={-64} y={8} scale={1.05} />
    <Thing light="evening" name="quilt" of="quilt" look="lump" active={happy} y={26} scale={1.16} />
    <Thing light="evening" name="bowl" of="bowl" look="noodles" active={happy} x={8} y={108} scale={0.9} />
    <node name="rect" width={170} height={270} anchorY={0} />
  </node>
);

/**
 * The bottle is inside the Figure, since it is worn on her head; the other things stand beside it.
 * The torch's node is mirrored, which turns the beam to the left, and the -0.8 of the torch itself
 * undoes that for its own drawing.
 */
export const Girl = ({ happy = false, ...place }: Plan): Markup => (
  <node {...place}>
    <Thing light="evening" name="tent" of="tent" active={happy} scale={1.5} />
    <Sprite name="fd1" picture={shivers} active={false} y={120}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    {!happy && <Wish y={196} />}
    <Figure name="girl" who="girl" {...(happy ? { mood: 'laughing' } : { mood: 'weepy' })} scale={0.8}>
      <Thing light="evening" name="bottle" of="hotWaterBottle" active={happy} y={92} angle={8} scale={0.66}>
        <Worn on="fringe" />
      </Thing>
      <Aloud />
    </Figure>
    <node name="words" x={56} y={290} />
    {/* Wherever she stands, it finds the bear. */}
    <node name="torch" active={happy} x={happy ? -66 : -92} scaleX={-1} y={96} angle={happy ? 0 : -34}>
      <Sprite picture={beam} x={30} angle={happy ? 58 : 0} scale={happy ? 1 : 0.45} />
      <Thing light="evening" of="torch" y={-20} scaleX={-0.8} scaleY={0.8} />
    </node>
    <Thing light="evening" name="bowl" of="bowl" look="noodles" active={happy} x={10} y={66} scale={0.8} />
    <node name="rect" width={170} height={230} anchorY={0} />
  </node>
);
