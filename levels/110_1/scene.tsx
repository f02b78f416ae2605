/*
 * Lays out the whole level as one tree, from the mall behind to the stall and the two endings.
 * What appears only later is here from the start but inactive, and the reactions reach it by its
 * path, such as "sign/back" or "shoal/4"; a renamed node is lost to them. The three outlines are
 * hit areas: around him, he himself, and the water beside him. Clips without "auto" wait until
 * something plays them.
 */
import { Figure, Thing } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { lv110_1_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Again, Caught } from './ending';
import { Hider } from './Hider';
import { Stall } from './stall';
import { Tea } from './Tea';

/**
 * Only the Hider stands on this; the pool, the heap and the stall have heights of their own.
 */
const FLOOR = -210;
/**
 * A leap in an arc, highest at 0.4 seconds with y 250 and back at 60 by 0.8, where the clip also
 * hides its node again. Whoever plays it has nothing to clear away.
 */
const steals = clip({
  active: { 0: true, 0.8: false },
  x: { 0: 20, 0.8: 190 },
  y: { 0: 60, 0.4: [250, 'quadOut'], 0.8: [60, 'quadIn'] },
  angle: { 0: -50, 0.8: -150 },
});
/**
 * Up from 200 to 440 in half a second, then down to 150, below where it began, with two full turns
 * on the way. At 1 second it hides itself.
 */
const toss = clip({ active: { 0: true, 1: false }, y: { 0: 200, 0.5: [440, 'quadOut'], 1: [150, 'quadIn'] }, angle: { 1: 720 } });
/**
 * With these ranges a bubble that nothing slows rises between 120 units (120 for 1 second) and 320
 * (200 for 1.6 seconds). They stream only once the node "qipao_ani" is made active.
 */
const bubbles = {
  amount: 9,
  streams: true,
  life: [1, 1.6],
  speed: [120, 200],
  angle: 90,
  spread: 24,
  area: [60, 10],
  size: [10, 30],
  picture: art.bubble,
} as const;
/** Around him, as far as a thumb may err, above his head, where one holds an umbrella, and around his beard on the surface, but for the duck. */
const AROUND = [
  { x: -180, y: -240 },
  { x: 150, y: -240 },
  { x: 150, y: 110 },
  { x: 90, y: 190 },
  { x: -150, y: 190 },
  { x: -150, y: 136 },
  { x: -300, y: 136 },
  { x: -300, y: 74 },
  { x: -215, y: 60 },
];
/** He himself: what gives him away is his only if it lies on him. */
const HIM = [
  { x: -135, y: -195 },
  { x: 55, y: -195 },
  { x: 60, y: -20 },
  { x: 90, y: 0 },
  { x: 90, y: 90 },
  { x: 45, y: 115 },
  { x: -100, y: 115 },
  { x: -150, y: 90 },
  { x: -135, y: -20 },
];
/** The water on both sides of him: who is pulled by his arm isn't the pool. */
const WATER = [
  { x: -360, y: -150 },
  { x: 360, y: -150 },
  { x: 360, y: 150 },
  { x: 150, y: 150 },
  { x: 150, y: -149 },
  { x: -180, y: -149 },
  { x: -215, y: 126 },
  { x: -300, y: 140 },
  { x: -300, y: 150 },
  { x: -360, y: 150 },
];

/**
 * The shoal waits at x -560 until its reaction brings it to 0. Its fish swim in two rows of three:
 * fish 4 gets x -150 + 1 * 110 = -40 and y -60 - 66 + 20 = -106. The umbrella's reaction sends
 * fish 0, 1 and 3 back to x -150, -40 and -150, which are the values of this formula, so both must
 * change together. The outline of the water is one piece: a strip one unit high along the bottom
 * joins its two sides and leaves him out.
 */
export const scene = (
  <LevelRoot name="lv110_1" panel="110_1" shelf={false}>
    <ShowTapOnRect />
    <LevelCtrl icon="icon" music="lv110_1_bgm" />
    <Sprite picture={art.mall} y={120} />
    <node name="sign" x={-196} y={366} width={290} height={140}>
      <Sprite picture={art.sign} />
      <Sprite name="back" picture={art.signBack} active={false} />
    </node>
    <Sprite picture={art.rim} y={104} />
    <Thing of="chair" x={262} y={104} scale={0.86} light="evening" />
    <node name="bed_people">
      <Figure name="guard" who="guard" pose="sit" mood="asleep" x={262} y={106} scale={0.78} light="evening" facing="left">
        <BubbleAt place="asleep" />
      </Figure>
      <Tea x={140} y={106} />
    </node>
    <node name="asleep" x={70} y={300} />
    <node name="pool" y={-66} width={720} height={300}>
      <Sprite picture={art.water(300)} y={-146} />
      <node name="rect" width={720} height={300}>
        <Outline corners={WATER} />
      </node>
    </node>
    <node name="map">
      <node name="print" x={240} y={-40} width={220} height={170}>
        <KeptFree />
      </node>
      <Sprite name="letters" picture={art.smallPrint} x={240} y={-40} />
      <Sprite name="result_7" picture={art.readable} x={232} y={-48} active={false} />
    </node>
    <Hider x={-40} y={FLOOR} />
    <node name="qipao_ani" x={0} y={-60} active={false}>
      <Particles of={bubbles} />
    </node>
    <Sprite name="sips" picture={art.sips} x={59} y={252} active={false} />
    <node name="tenant" x={-130} y={-20} scale={0.3} active={false}>
      <Sprite picture={art.goldfish} />
      <Sprite picture={art.suitcase} x={-2} y={-36} />
    </node>
    <Sprite name="profit" picture={art.profit} x={130} y={-30} active={false} />
    <node name="shoal" x={-560} active={false}>
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <Sprite
          name={`${i}`}
          picture={art.goldfish}
          x={-150 + (i % 3) * 110}
          y={-60 - Math.floor(i / 3) * 66 + ((i + 1) % 2) * 20}
          scaleX={-0.9}
          scaleY={0.9}
        >
          <ClipPlayer usual="float" auto />
        </Sprite>
      ))}
    </node>
    <node name="fail_1" active={false}>
      <Sprite name="qi" picture={art.burp} x={60} y={60} scale={0} />
    </node>
    {/* What is seen of it above the stall, and a little more: nothing let go down there is meant for it. */}
    <node name="heap" y={-200} width={728} height={40}>
      <Sprite picture={art.heap(120)} />
      <node name="rect" y={20} width={728} height={56} />
    </node>
    <node name="rect">
      <Outline corners={AROUND} />
    </node>
    <node name="him">
      <Outline corners={HIM} />
    </node>
    <Sprite name="thief" picture={art.goldfish} active={false}>
      <ClipPlayer clips={{ steals }} />
    </Sprite>
    {art.othersCoins.map((coin, i) => (
      <Sprite name={`find${i}`} picture={coin} x={190} y={-130} scale={0.56} active={false} />
    ))}
    <Sprite name="toss" picture={art.ownCoin} x={-40} scale={0.5} active={false}>
      <ClipPlayer clips={{ toss }} />
    </Sprite>
    <Stall />
    <Again />
    <Caught />
  </LevelRoot>
);
