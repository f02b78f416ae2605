/*
 * Builds the level as one tree. Wall, slope and members share the coordinates of the land, which
 * lies 360 to the left in the panorama: what is at 840 there is at 480 in the panorama. Heights on
 * the wall come from the same curve for crowd, towers, parapet and those who hide up there, so a
 * change to it moves them together. The guide, the bar and the counter stand outside the panorama.
 */
import { Figure, Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_45 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Gathered } from './ending';
import { Tour, walk } from './tour';

const HILLS = [-1, 0, 1, 2, 3].map((i) => i * art.HILLS);
/**
 * From four steps left of zero to fifteen right of it. Crowd, parapet and queue are all laid out
 * on these, so another number of steps changes all three.
 */
const STEPS = Array.from({ length: 20 }, (_, i) => (i - 4) * art.STEP);
/**
 * At 260 the wall is 23 high, so that tower stands at 23 - 60 = -37. The members at 760, 1310 and
 * 1850 take their height from these same numbers, written out again in the tour: move a tower and
 * they have to follow by hand.
 */
const TOWERS = [260, 760, 1310, 1850];

/** Full from one end to the other. */
const Wall = (): Markup => [
  <node name="crowd" width={4400} height={290} anchorY={0.07}>
    {STEPS.map((x, i) => (
      <Sprite picture={art.crowd[i % 3]} x={x + 90} y={walk(x + 90) - 30}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
    <Sprite picture={art.couple} x={842} y={walk(760) + 112} />
  </node>,
  TOWERS.map((x) => <Sprite picture={art.tower} x={x} y={walk(x) - 60} />),
  STEPS.map((x) => <Sprite picture={art.parapet} x={x} y={walk(x + 90) + 16} />),
];

/** She has said it once: they keep two metres away. */
const isClear = (x: number): boolean => x > 420 && x < 760;
/**
 * The gap is cut out before the pictures are dealt, so the index counts only those who are left:
 * the three pictures and the two heights, -256 and -240, go on in turn across it. The test takes x
 * + 90, where somebody really stands, and not the bare step. The sign starts with its four; its
 * five waits inactive in the same place.
 */
const Slope = (): Markup => [
  <node name="queue" width={4400} height={190} anchorY={1.42}>
    {STEPS.filter((x) => !isClear(x + 90)).map((x, i) => (
      <Sprite picture={art.queue[i % 3]} x={x + 90} y={-256 + (i % 2) * 16}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
  </node>,
  <Sprite picture={art.cloth} x={636} y={-336} />,
  // What the queue is for, and not behind the guide.
  <Sprite picture={art.cabin} x={272} y={-380} />,
  <node name="sign" x={276} y={-404} width={200} height={180} anchorY={0}>
    <Sprite name="four" picture={art.four} />
    <Sprite name="five" picture={art.five} active={false} />
  </node>,
  <Sprite name="stone" picture={art.graffiti} x={1130} y={-396} />,
  <Sprite picture={art.checks} x={1450} y={-352} />,
  <Thing name="balloon" of="partyBalloon" tone="yellow" x={1730} y={-190} />,
  <Sprite name="builder" picture={art.builder} x={1790} y={-400} scale={0.6} />,
  <Sprite name="bananas" picture={art.bananas} x={840} y={-424} scale={0.6} />,
  <Prop name="chick" of="baby-chick" size={62} x={1180} y={-98} />,
  <Thing of="stall" x={2090} y={-390} />,
];

/**
 * Names tie the parts together: `zi` is both the panorama and the scene of the find systems, and
 * `plan` is the counter they are given. Titles and pictures in the bar go by position and follow
 * the members' numbers, so the first is the sleeper and the tenth the boy at the stall. A new
 * order in one list needs the same in the others.
 */
export const scene = (
  <LevelRoot name="77_lv_45">
    <LevelCtrl music="lv77_45_trip" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} />
    <Panorama name="zi" w={2160} starts={744} isFree>
      <node name="land" x={-360}>
        {HILLS.map((x) => (
          <Sprite picture={art.hills} x={x} />
        ))}
        <Wall />
        <Slope />
        <Tour />
      </node>
    </Panorama>
    <node name="guide" x={-280} y={-478}>
      <Sprite picture={art.stand} />
      <Figure name="girl" who="girl" look={{ hold: { R: art.megaphone } }} mood="puzzled" y={70} scale={0.8} shadow={false} />
    </node>
    <FindBar name="answer" inRow={5} titles={['随人流', '清场了', '烤红薯', '卖队位', '听墙根', '开会中', '登基了', '又上班', '改错字', '排到了']}>
      <Prop of="zzz" size={50} isCentred />
      <Prop of="bento-box" size={50} isCentred />
      <Prop of="roasted-sweet-potato" size={50} isCentred />
      <Prop of="coin" size={50} isCentred />
      <Prop of="ear" size={50} isCentred />
      <Prop of="laptop" size={50} isCentred />
      <Prop of="crown" size={50} isCentred />
      <Prop of="ticket" size={50} isCentred />
      <Prop of="pencil" size={50} isCentred />
      <Prop of="oden" size={50} isCentred />
    </FindBar>
    {/* Above all flags, and on a low screen between the buttons and the clock. */}
    <CounterPill name="plan" icon="triangular-flag" text="0/10" x={-48} y={508} />
    <Gathered />
  </LevelRoot>
);
