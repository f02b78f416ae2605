/*
 * Lays out the level as a tree of named nodes: town and rocket behind, the lift in front of them,
 * then the hooks with the luggage, the girl, granny on her stool and the ending. The controller
 * gets names as strings, and steps.tsx refers to nodes by path, so a renamed node has to be
 * renamed there too. What she may take along is already in Pack, switched off; a step's brings
 * names it, such as 'kid/bowl' or 'tanks'. Siblings are listed from back to front, which is why
 * the tanks precede her figure and grip follows it.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv516_56_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Dinner, Tubes } from './ending';

/**
 * Up by 60 until 0.16 and down again at 0.34; the squash to 0.9 starts from there, so she gives
 * way after landing and not in the air.
 */
const hops = clip({ y: { 0.16: [60, 'quadOut'], 0.34: [0, 'quadIn'] }, scaleY: { 0.34: 1, 0.4: 0.9, 0.5: 1 } }, { onTop: true });
/**
 * Granny's own hop, played under the name hops as well. From 0.4 to 0.7 nothing moves, which gives
 * a short rest before the loop begins again.
 */
const bounces = clip({ y: { 0.2: [44, 'quadOut'], 0.4: [0, 'quadIn'], 0.7: 0 } }, { onTop: true, loops: true });
/**
 * The clip switches its node on at 0 and off at 1, so the node can start inactive and needs no
 * tidying up. The cloud stays solid until half time and fades while it still grows.
 */
const hisses = clip({ active: { 0: true, 1: false }, scale: { 0: 0.3, 0.3: 1, 1: 1.3 }, opacity: { 0: 1, 0.5: 1, 1: 0 } }, { onTop: true });
/** From her foot over the edge; a long time nothing, and then one hears it. */
const falls = clip(
  {
    active: { 0: true, 2.6: false },
    './flop': { active: { 0: true, 1.1: false }, x: { 1.1: -110 }, y: { 0.25: [110, 'quadOut'], 1.1: [-520, 'quadIn'] }, angle: { 1.1: 620 } },
    './smack': { active: { 0: false, 1.8: true }, scale: { 1.8: 0.2, 1.95: [1, 'backOut'], 2.4: 1, 2.6: 0 } },
  },
  { onTop: true },
);
/**
 * Pairs are the least and the most. A puff lives 0.9 at the longest, and hisses takes the whole
 * node away at 1.
 */
const steam = {
  amount: 22,
  streams: true,
  life: [0.4, 0.9],
  speed: [120, 300],
  spread: 40,
  angle: 180,
  area: [10, 20],
  size: [40, 80],
  grows: 1.8,
} as const;

/**
 * The storeys and the tip share one y because their height above the foot is part of the drawing.
 * The window node has to lie on the lowest porthole: that is drawn at -660 + 424 = -236, thus 236
 * above the foot at -460, near the node's y of -230. The bubble finds its place by the path
 * rocket/words, so both names matter.
 */
const Rocket = (): Markup => (
  <node name="rocket" y={290}>
    {art.rocket.map((picture) => (
      <Sprite picture={picture} y={-460} />
    ))}
    <Sprite picture={art.tip} y={-460} />
    <node name="window" y={-230} width={120} height={120}>
      <BubbleAt place="rocket/words" firm />
    </node>
    <node name="words" x={-280} y={-425} />
  </node>
);
/** 小满 with all that she takes along, on her back as well. */
const Pack = (): Markup => (
  <node name="pack">
    <ClipPlayer clips={{ hops }} />
    <Sprite name="tanks" picture={art.tanks} y={190} scale={1.1} active={false} />
    <Sprite name="cleaner" picture={art.cleaner} y={200} active={false} />
    <node name="mom" active={false}>
      <Thing of="wok" x={-30} y={230} scale={1.7} angle={84} light="day" />
      <Figure who="granny" pose="sitHug" mood="laughing" y={206} scale={0.8} shadow={false} light="day" />
    </node>
    <Sparks />
    <Figure name="kid" who="girl" costume="pyjamas" mood="laughing" light="day" scale={0.96}>
      <Sprite name="headset" picture={art.headset} y={64} active={false}>
        <Worn />
      </Sprite>
      <Sprite name="receiver" picture={art.receiver} y={60} active={false}>
        <Worn />
      </Sprite>
      <Sprite name="bowl" picture={art.bowl} y={64} active={false}>
        <Worn />
      </Sprite>
      <Prop name="umbrella" of="umbrella" size={150} x={14} y={-8} angle={-24} light="day" active={false}>
        <Worn on="thingR" />
      </Prop>
      <Sprite name="inverted" picture={art.inverted} x={74} y={30} scale={0.9} angle={-50} active={false}>
        <Worn on="thingR" />
      </Sprite>
      <Sprite name="paste" picture={art.paste} scale={0.56} y={14} active={false}>
        <Worn on="thingL" />
      </Sprite>
    </Figure>
    <Sprite name="grip" picture={art.grip} active={false} />
    <Sprite name="soup" picture={art.soup} x={-130} y={230} active={false}>
      <ClipPlayer usual="float" auto />
    </Sprite>
  </node>
);

/**
 * The crane, the board and the slots share dropNode and so move together, with Slots apart by the
 * same 156 as the hooks in drawings.ts. Pack lies inside role next to LaneHero, which gives the
 * path role/pack used by a joke in steps.tsx; lost needs its clip under the name falls for the
 * same reason. momNode has its anchor at the foot, so its box of 170 by 280 rises from the stool
 * and covers granny. The node end comes last to cover the game once it is switched on.
 */
export const scene = (
  <LevelRoot name="516_lv_56" panel="516_56">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_56_bgm" />
    <Nature land="nightSky" light="night" bare />
    <Sprite name="town" picture={art.town} y={-300} />
    <Sprite picture={art.light} x={-330} y={-500} angle={-14} />
    <Sprite picture={art.light} x={330} y={-500} angle={14} />
    <Rocket />
    <node name="aboard" y={380} width={430} height={1000} />
    <Sprite picture={art.lift} y={-230} />
    <SwipeArea hint="左右滑，挑行李" />
    <node name="dropNode" y={60}>
      <Board seconds={4} size={1} from={300} hovers={36} bounces falls={260} />
      <Sprite picture={art.crane} />
      <Slots apart={156} />
      <node width={550} height={240}>
        <KeptFree />
      </node>
    </node>
    <Sprite name="beam" picture={art.spot} x={276} y={-478} active={false} />
    <node name="role" y={-390}>
      <LaneHero />
      <Pack />
    </node>
    <Sprite name="way" picture={art.dashes} x={206} y={-300} active={false}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <node name="momNode" x={276} y={-480} width={170} height={280} anchorY={0}>
      <Thing of="stool" scale={0.8} light="day" />
      <Figure name="gran" who="granny" pose="sit" mood="happy" y={34} scale={0.62} light="day" shadow={false}>
        {/* It is never off her knees. */}
        <Thing of="wok" y={26} scale={1.15} />
        <ClipPlayer clips={{ hops: bounces }} />
      </Figure>
    </node>
    <node name="lost" x={150} y={-380} active={false}>
      <ClipPlayer clips={{ falls }} />
      <Sprite name="flop" picture={art.flop} />
      <Sprite name="smack" picture={art.smack} x={-150} y={-135} />
    </node>
    <node name="hiss" x={350} y={-300} active={false}>
      <ClipPlayer clips={{ hisses }} />
      <Particles of={steam} />
    </node>
    <node name="end" active={false}>
      <Dinner />
      <Tubes />
    </node>
  </LevelRoot>
);
