/*
 * Holds three further stages of the level, each a node that starts inactive: the briefing before
 * the game, the group photo and the dinner. The scene mounts them beside the playing field, and
 * the photo's node is the one whose name the scene gives its controller as the end. Siblings are
 * listed from back to front, so the gold frame comes after the figures it surrounds. In the dinner
 * the canvas is scaled by 1.42 and so is each pair of eyes: the hole at (22, 134) puts them at x
 * 31.24 and y 560 - 190.28 = 369.72.
 */
import { Figure, Room, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { held } from 'art/figure';
import { ClipPlayer, clip, type Markup, Shape, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Headgear } from './Headgear';
import { Wall } from './Portraits';

/** He has made a rule, and they have read it. */
export const Briefing = (): Markup => (
  <node name="startScene" active={false}>
    <Room wall="panels" floor="planks" light="evening" />
    <Wall name="years" />
    <Sprite picture={art.landscape} y={234} />
    <Figure name="guard" who="guard" mood="calm" pose="sentry" x={-252} y={-196} scale={0.84} />
    <Figure name="clerk" who="charmer" mood="smug" pose="wave" hold={{ R: 'paintbrush' }} x={-136} y={-170} scale={0.84} />
    <Figure name="listener" who="neighbour" mood="cheeky" x={118} y={-170} scale={0.84} />
    <Figure name="ya" who="heroine" look={{ hold: { R: art.heldPlume } }} mood="winking" pose="wave" x={232} y={-196} scale={0.9} />
    <Figure name="chief" who="boss" mood="angry" pose="point" x={0} y={-420} scale={1.16} hold={{ R: 'loudhailer' }} />
    <PanelBar />
  </node>
);

/**
 * The key at 0 switches the bill on, since its sprite starts inactive. The picture has its upper
 * edge at y 0, so stretching scaleY from 0.05 to 1 keeps that edge in place and lets the paper
 * grow downwards. If the drawing were centred, it would open both ways.
 */
const unrolls = clip({ active: { 0: true }, scaleY: { 0: 0.05, 0.7: [1, 'bounceOut'] } }, { onTop: true });
/**
 * Figures with a hold take this name as it is. The heroine's hands are set through her look
 * instead, because her plume is a drawing of this level and no named prop; there the name has to
 * go through held() first.
 */
const bowl = 'bowl-with-spoon';

/** All of them keep the rule, but for the one who made it. */
export const Photo = (): Markup => (
  <node name="end" active={false}>
    <Shape name="paper" width={720} height={1800} />
    <node name="plate" y={85}>
      <Sprite picture={art.studio} />
      <Figure who="guard" listens={false} mood="bored" pose="salute" hold={{ L: bowl }} x={-206} y={-70} scaleX={-0.98} scaleY={0.98} />
      <Figure who="teacher" listens={false} mood="bored" hold={{ L: bowl }} x={-76} y={-30} scale={0.98} />
      <Figure who="charmer" listens={false} mood="bored" hold={{ L: bowl, R: 'paintbrush' }} x={74} y={-30} scale={0.98} />
      <Figure who="heroine" listens={false} look={{ hold: { L: held(bowl), R: art.heldPlume } }} mood="bored" x={202} y={-70} scale={0.98} />
      <Thing of="throne" x={-190} y={-390} scale={0.9} angle={-78} />
      <Figure name="loser" who="boss" listens={false} mood="laughing" pose="sitHug" x={6} y={-424} scale={1.3} shadow={false}>
        <Headgear />
      </Figure>
      <Sprite picture={art.goldFrame} />
    </node>
    <CaptionButton name="restart" caption="重拍一张" icon="retry" tone="violet" w={300} h={108} x={-164} y={-530} />
    <CaptionButton name="continue" caption="就这张！" tone="yellow" w={300} h={108} x={164} y={-530} />
    <PanelBar />
  </node>
);

/** Who holds out a bowl, from where: x, y, to which side, how it is turned. */
const GUESTS = [
  [-206, 196, -1, 14],
  [206, 196, 1, 14],
  [-146, 30, -1, 0],
  [222, 6, 1, 0],
  [-216, -190, -1, -12],
  [216, -190, 1, -12],
] as const;
/** He keeps his word, and they have thought of everything. */
export const Dinner = (): Markup => (
  <node name="dinner" active={false}>
    <Room wall="panels" floor="planks" light="evening" />
    <Sprite picture={art.landscape} y={560} scale={1.42} />
    {art.HOLES.map(([x, y]) => (
      <Sprite picture={art.gaze} x={x * 1.42} y={560 - y * 1.42} scale={1.42} />
    ))}
    <Thing of="throne" light="day" y={-330} scale={1.96} />
    <Figure name="host" who="boss" light="day" mood="crying" pose="sitHug" y={-252} scale={1.7} shadow={false}>
      <Headgear />
    </Figure>
    {GUESTS.map(([x, y, side, angle], i) => (
      <node x={x} y={y} angle={side * angle}>
        <ClipPlayer usual="float" auto />
        <Sprite picture={(i === 2 ? art.arms[0] : art.begging[i]) ?? null} scaleX={side * 0.98} scaleY={0.98} />
      </node>
    ))}
    <Sprite name="bill" picture={art.bill} y={-46} scale={0.98} active={false}>
      <ClipPlayer clips={{ unrolls }} />
    </Sprite>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
