/*
 * Builds the whole level as one tree: an evening airfield that slides past, the taxi with its
 * loads, the bar of ten finds and, last, the flight that ends it. The loads come in two groups
 * because Taxi puts `behind` under its body and its children on top. The digits that end a load's
 * name are its place in the bar, counted from 1: `charm_3` belongs to the third title and the
 * third picture. Several nodes start inactive and wait to be shown. Parts refer to each other by
 * node name, so a rename has to be made at both ends.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Cover } from 'kits/find/Cover';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { Load } from 'kits/ride/Load';
import { AtSpeed, GoesBy, Ride } from 'kits/ride/Ride';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_13 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Flight } from './ending';
import { Taxi } from './taxi';

/**
 * Goes to -2, then 5, and is back at 0 when the round ends at 0.7, so the loop goes on without a
 * jump.
 */
const wobbles = clip({ angle: { 0.2: [-2, 'sineInOut'], 0.5: [5, 'sineInOut'], 0.7: [0, 'sineInOut'] } }, { onTop: true, loops: true });
/**
 * The shaking is over at 0.24. The second 0, at 1.1, makes the pause: without it the next round
 * would start at once and the lid would rattle without a break.
 */
const rattles = clip({ angle: { 0.06: 5, 0.12: -2, 0.18: 4, 0.24: 0, 1.1: 0 } }, { onTop: true, loops: true });
/** Up into the free sky beside the luggage, where they stay long enough to be counted. */
const burst = clip(
  {
    active: { 0: true, 2.3: false },
    x: { 0.5: [-60, 'quadOut'], 1.8: -80, 2.3: [-720, 'quadIn'] },
    y: { 0.5: [500, 'quadOut'], 1.8: 490, 2.3: [380, 'quadIn'] },
    scale: { 0: 0.4, 0.5: 1 },
  },
  { onTop: true },
);

/**
 * Taxi draws these after the roof rack and before its body, so the car hides whatever hangs below
 * the roof line. Positions count from the taxi's own middle: the rack is at -312 + 286 = -26,
 * which is why the luggage at -20 and the tyre at -22 seem to stand on it. Later entries cover
 * earlier ones.
 */
const Aboard = (): Markup => [
  <Load name="bag_1" x={-272} y={-328} w={96} h={96}>
    <Sprite picture={art.cord} y={80} />
    <Prop name="bag" of="handbag" size={96} />
    <Thing name="string" of="pearls" scale={0.5} x={20} y={40} />
  </Load>,
  <Load name="case_9" x={298} y={-300} w={116} h={112}>
    <ClipPlayer clips={{ wobbles }} auto />
    <Sprite picture={art.cord} y={80} />
    <Thing of="suitcase" scale={0.68} />
  </Load>,
  <Load name="luggage_7" x={-70} y={-20} w={365} h={300} anchorX={0.605}>
    <ClipPlayer clips={{ wobbles }} auto />
    <Sprite picture={art.luggage} scale={1.25} />
  </Load>,
  // Its lower edge is behind the pilot's hair and goggles.
  <Load name="tyre_8" x={122} y={-22} w={104} h={104} below={-28}>
    <Thing of="wheel" look="car" scale={1.8} y={52} />
  </Load>,
];
/**
 * Drawn after the wing and the windows, hence in front of them. The order matters here too: the
 * dumbbell comes before the lid, so the lid lies over it, and `../dumbbell_10` finds it only while
 * the two are siblings. Their left ends agree through the anchors: -222 - 0.6 * 184 is about -332,
 * and so is -226 - 0.66 * 160.
 */
const Around = (): Markup => [
  // Slower than the sack that loses them: at full speed that is gone at once.
  <node name="notes" x={-215} y={-100} active={false}>
    <Prop of="money-with-wings" size={80} />
    <Prop of="money-with-wings" size={70} x={-70} y={30} angle={24} />
    <Prop of="money-with-wings" size={62} x={14} y={74} angle={-18} />
  </node>,
  // A smaller one out of each.
  <node name="cases" x={298} y={-260} active={false}>
    <ClipPlayer clips={{ burst }} />
    <Thing of="suitcase" tone="red" scale={0.62} x={-50} angle={14} />
    <Thing of="suitcase" tone="yellow" scale={0.44} x={42} y={30} angle={-12} />
    <Thing of="suitcase" tone="blue" scale={0.28} x={20} y={-50} angle={20} />
  </node>,
  <Sprite picture={art.aerial} x={-226} y={-150} />,
  // With the aerial that it flies from.
  <Load name="flag_5" x={-258} y={66} w={90} h={70} below={110}>
    <Sprite picture={art.rolled} x={28} y={34} />
  </Load>,
  <Sprite name="pants" picture={art.pants} x={-30} y={82} active={false} />,
  <node name="jewels" x={-190} y={-292} active={false}>
    <Thing of="jewelBox" scale={0.8} y={-40} />
    <Thing of="pearls" x={54} y={20} scale={0.8} />
    <Prop of="crown" size={70} x={-50} y={40} />
  </node>,
  <Load name="pillow_2" x={-180} y={-150} w={92} h={96}>
    <Thing of="moneySack" scale={0.72} />
  </Load>,
  // As far to the left as its end stuck out from under the lid.
  <Load name="dumbbell_10" x={-222} y={-176} w={184} h={60} below={30} anchorX={0.6} active={false}>
    <Thing of="dumbbell" look="heavy" />
    <Prop of="socks" size={62} x={-20} y={-38} />
    <Prop of="socks" size={62} x={32} y={-40} />
  </Load>,
  <node name="lid" x={-226} y={-156} width={160} height={74} anchorX={0.66}>
    <Cover way="vanishes" shows={['../dumbbell_10']} />
    <ClipPlayer clips={{ rattles }} auto />
    <Sprite picture={art.knob} x={-44} y={-6} />
    <Sprite picture={art.lid} />
  </node>,
  <Load name="hat_6" x={-78} y={-34} w={84} h={70}>
    <Prop of="top-hat" size={84} />
  </Load>,
  <Load name="charm_3" x={146} y={-66} w={90} h={160} hangs>
    <ClipPlayer clips={{ wobbles }} auto />
    <Sprite picture={art.charm} y={-84} scale={0.86} />
  </Load>,
  <Load name="dog_4" x={222} y={-160} w={110} h={120}>
    <Prop name="parachute" of="parachute" size={190} y={70} active={false} />
    <Thing name="dog" of="dog" scale={0.76} />
    <Prop of="backpack" size={52} x={-34} y={24} />
    <Sprite picture={art.ticket} x={26} y={26} angle={-8} />
  </Load>,
];

/**
 * The smaller its `share`, the farther away a thing seems: 0.06 for the plane, 0.3 for the tower,
 * 0.8 for guard and wind sock. `count` and `words` are names of nodes further down, for the speed
 * display and the passenger's bubble. The bar pairs titles and pictures by order, so a change to
 * one list needs the same change in the other. Flight stands last, and covers the level once it is
 * active.
 */
export const scene = (
  <LevelRoot name="316_lv_13">
    <Ride />
    <LevelCtrl />
    <FindSystems count="count" aniType={ANI.straight} />
    <Panorama>
      <Nature name="land" land="park" light="evening" bare />
      <Prop name="plane" of="airplane" size={110} x={450} y={350} isCentred>
        <GoesBy share={0.06} again={1000} gone={260} />
      </Prop>
      <node name="airfield">
        <Sprite picture={art.tower} x={480} y={-120} scale={1.5}>
          <GoesBy share={0.3} again={1100} gone={250} />
        </Sprite>
        <Sprite name="runway" picture={art.runway} y={-130}>
          <GoesBy again={art.TILE} />
        </Sprite>
        <Sprite picture={art.windSock} x={500} y={-176}>
          <GoesBy share={0.8} again={2300} gone={1700} />
        </Sprite>
        <Figure name="guard" who="guard" move="wave" hold={{ L: 'ping-pong', R: 'ping-pong' }} x={460} y={-150} scale={0.62}>
          <GoesBy share={0.8} again={1700} gone={160} />
        </Figure>
      </node>
      <Sprite name="wind" picture={art.wind}>
        <GoesBy again={720} share={1.5} />
        <AtSpeed from={900} />
      </Sprite>
      <Taxi fare="8" angle={-4} speaksAt="words" behind={<Aboard />}>
        <Around />
      </Taxi>
    </Panorama>
    <node name="words" x={-205} y={150} />
    <FindBar inRow={5} titles={['珠宝', '钱袋', '平安', '旺财', '司旗', '礼帽', '行李', '备胎', '皮箱', '哑铃']}>
      <Prop of="handbag" size={52} isCentred />
      <Prop of="money-bag" size={52} isCentred />
      <Sprite picture={art.icons.charm} />
      <Prop of="dog-face" size={52} isCentred />
      <Sprite picture={art.icons.pants} />
      <Prop of="top-hat" size={52} isCentred />
      <Prop of="luggage" size={52} isCentred />
      <Sprite picture={art.icons.tyre} />
      <Prop of="briefcase" size={52} isCentred />
      <Sprite picture={art.icons.dumbbell} />
    </FindBar>
    <CounterPill name="count" icon="stopwatch" text="当前：60km/h;目标：240km/h" x={-76} y={-426} scale={0.95} />
    <Flight />
  </LevelRoot>
);
