/*
 * Lays out the carriage with its eight finds, the bar of titles and the hidden ending. Each find
 * is a case, a tappable area whose name ends in its number; helper cases add areas of the same
 * number where a figure sticks out of its own. Only the main case has a ring, and its mark points
 * there. Whatever comes later lies in front, so the order of the nodes decides which passenger
 * gets a tap where areas overlap.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { FindRing } from 'art/components/ui/FindRing';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { MarkCom } from 'kits/find/entities';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_6 as LevelCtrl } from './controller';
import { aroma, cabbages, gloom, icons, peggedPaper, rail, receiver, shout, smell, stove, straps, tunnelLamp, vapour } from './drawings';
import { Ninth } from './ending';

interface Plan {
  /** Ends with its number. */
  name: string;
  x: number;
  y: number;
  w: number;
  /**
   * Measured up from y, or down from it if the case hangs. The ring is 12 larger and centred: for
   * the gymnast's 150 by 272 it is 162 by 284, with its middle 136 below the rail.
   */
  h: number;
  /** From the rail, and not on the floor. */
  hangs?: boolean;
  /** Another one of the same number has the ring. */
  isHelper?: boolean;
  children?: Markup;
}
/** A passenger with what he has brought along, and the ring around both. */
const Case = ({ name, w, h, hangs = false, isHelper = false, children, ...place }: Plan) => (
  <node name={name} {...place} width={w} height={h} anchorY={hangs ? 1 : 0}>
    <MarkCom markNode={isHelper ? undefined : './quan'} />
    {children}
    {!isHelper && <FindRing name="quan" w={w + 12} h={h + 12} y={hangs ? -h / 2 : h / 2} active={false} />}
  </node>
);

/**
 * Small shifts on top of the carriage's own y of 96: up by 2, down by 1 and back to 0, so the loop
 * closes without a jump.
 */
const rolls = clip({ y: { 0.35: [2, 'sineInOut'], 0.8: [-1, 'sineInOut'], 1.1: [0, 'sineInOut'] } }, { onTop: true, loops: true });
/**
 * These are places within the pane, not shifts. The pane ends at 148 and the lamp is 60 to each
 * side, so at 230 it is out of sight. It crosses in 0.9 seconds and waits outside until 2.4, which
 * hides its leap back to the start.
 */
const passes = clip({ x: { 0: 230, 0.9: -230, 2.4: -230 } }, { loops: true });
/**
 * Two short pushes, then rest until 1.6: the door keeps trying to close.
 */
const knocks = clip({ x: { 0.1: 5, 0.25: 0, 0.35: 4, 0.5: 0, 1.6: 0 } }, { onTop: true, loops: true });

/**
 * The mask cuts everything to the window, which the gloom fills exactly. Children come after the
 * lamp, so the ghost passes in front of it; his start at -190 lies below the lower edge at -98,
 * out of sight.
 */
const Pane = ({ name, x, children }: { name: string; x: number; children?: Markup }) => (
  <node name={name} x={x} y={200} width={296} height={196}>
    <Mask />
    <Sprite picture={gloom} />
    <Sprite picture={tunnelLamp} y={44}>
      <ClipPlayer clips={{ passes }} auto />
    </Sprite>
    {children}
  </node>
);

/**
 * The shout and the receiver belong to the neighbour but reach into the cabbages' area, so their
 * helpers come after it and win the tap. Grandpa counts as the washing's find. The guard has no
 * case, as he is no find. The third cabbage starts tilted by -14, and the fifth find sets it
 * upright.
 */
const Bench = () => (
  <node name="bench" y={-166}>
    <Case name="dryer_2" x={-278} y={0} w={140} h={190} isHelper>
      <Figure name="grandpa" who="grandpa" pose="sitRaise" facing="left" hold={{ R: 'newspaper' }} mood="happy" scale={0.7} />
      <Sprite name="paper" picture={peggedPaper} y={116} active={false} />
    </Case>
    <Case name="call_5" x={4} y={0} w={126} h={206}>
      <Figure name="neighbour" who="neighbour" pose="sitCall" facing="left" look={{ hold: { R: receiver } }} mood="laughing" scale={0.7} />
    </Case>
    <Case name="cabbages_3" x={-137} y={0} w={200} h={190}>
      <Figure name="granny" who="granny" pose="sit" mood="love" x={-62} scale={0.7} />
      {cabbages.map((one, i) => (
        <Sprite name={`cabbage${i}`} picture={one} x={-14 + i * 41} y={62} scale={0.8} angle={i === 2 ? -14 : 0} />
      ))}
    </Case>
    {/* Before the cabbages' place. */}
    <Case name="receiver_5" x={-51} y={134} w={34} h={56} isHelper />
    <Case name="shout_5" x={-104} y={164} w={96} h={84} isHelper>
      <Sprite name="shout" picture={shout} y={46} scale={0.82}>
        <ClipPlayer usual="pulse" auto />
      </Sprite>
    </Case>
    <Figure name="guard" who="guard" pose="sitHug" scale={0.7} x={88}>
      <Thing name="box" of="lunchBox" y={80} scale={0.66} />
      <Sprite name="aroma" picture={aroma} x={-10} y={300} active={false}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </Figure>
  </node>
);

/**
 * This row stands before the bench, and its helpers cover what its main areas leave out: the rug
 * below the armchair, and hair above it. The steam's helper has to follow the feet: between 97 and
 * 124 both areas overlap, and there the tap is meant for the pot.
 */
const Aisle = () => (
  <node name="aisle" y={-364}>
    <Case name="parlour_7" x={-232} y={0} w={236} h={250}>
      <Thing of="rug" look="round" w={240} y={6} />
      <Thing name="lamp" of="floorLamp" look="on" x={96} y={24} scale={0.55} />
      <Thing of="armchair" tone="teal" x={-14} scale={0.95} />
      <Figure name="father" who="father" pose="sit" hold={{ L: 'hot-beverage' }} mood="smug" x={-14} y={-6} scale={0.78} />
      <Thing of="slippers" x={72} y={-14} scale={0.5} />
    </Case>
    <Case name="rug_7" x={-232} y={-60} w={220} h={60} isHelper />
    {/* Before those on the bench. */}
    <Case name="hair_7" x={-262} y={250} w={104} h={34} isHelper />
    <Case name="hotpot_4" x={6} y={0} w={200} h={270}>
      <Figure name="boss" who="boss" pose="sitRaise" facing="left" hold={{ R: 'chopsticks' }} mood="smug" x={-14} y={20} scale={0.78} />
      <Sprite picture={stove} x={20} y={-4} scale={0.8} />
      <Thing name="pot" of="cookingPot" look="soup" x={20} y={56} scale={0.58} />
      <Sprite name="steam" picture={vapour} x={66} y={140}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </Case>
    {/* Before the lamp. */}
    <Case name="chopsticks_4" x={-107} y={145} w={34} h={62} isHelper />
    <Case name="feet_8" x={222} y={0} w={250} h={262}>
      <Thing of="suitcase" x={-62} scale={0.66} />
      <Thing of="quilt" x={32} y={-6} scale={0.6} />
      <Figure name="charmer" who="charmer" pose="lounge" facing="left" look={{ shoes: 'bare' }} mood="bored" x={24} y={-6} scale={0.78} />
      <Prop name="rose" of="rose" size={96} x={-46} y={22} angle={30} active={false} />
      {/* Any higher, it would come from the teacher's shoes. */}
      <Sprite name="smell" picture={smell} x={-70} y={74} scale={0.62}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
    </Case>
    {/* Before the legs in the doorway. */}
    <Case name="hair_8" x={288} y={262} w={112} h={28} isHelper />
    {/* Before the feet. */}
    <Case name="steam_4" x={80} y={100} w={88} h={100} isHelper />
  </node>
);

/**
 * Eight titles and eight icons go together by their order, which is also that of the finds. The
 * knees come after the aisle so that they lie over the pot's and the feet's areas. The ending is
 * last, to cover everything once it is shown.
 */
export const scene = (
  <LevelRoot name="316_lv_6">
    <LevelCtrl />
    <FindSystems />
    <Panorama>
      <node name="carriage" y={96}>
        <ClipPlayer clips={{ rolls }} auto />
        <Room wall="carriage" floor="rubber" />
        <Pane name="pane" x={-180}>
          <Figure name="ghost" who="ghost" move="hover" y={-190} shadow={false} active={false} />
        </Pane>
        <Pane name="pane2" x={180} />
        <Thing name="door" of="carriageDoor" look="stuck" x={272} y={-120} w={176}>
          <ClipPlayer clips={{ knocks }} auto />
        </Thing>
        <Thing of="straps" x={-180} y={366} w={370} />
        <Thing of="straps" x={250} y={366} w={224} />
        <Sprite picture={rail} x={76} y={366} />
        <Thing of="carriageBench" x={-114} y={-150} w={500} />
        <Case name="washing_2" x={-152} y={334} w={240} h={136} hangs>
          <Thing of="washLine" look="dry" y={-18} w={200} />
        </Case>
        {/* The straps that it hangs from. */}
        <Case name="pegs_2" x={-152} y={370} w={240} h={36} hangs isHelper />
        <Bench />
        <Case name="doorway_6" x={264} y={-128} w={166} h={260}>
          <Figure name="zombie" who="zombie" pose="block" mood="sleepy" scale={0.74} />
        </Case>
        <Case name="hand_6" x={360} y={-16} w={50} h={88} isHelper />
        <Case name="door_6" x={308} y={132} w={134} h={180} isHelper />
        <Case name="gymnast_1" x={76} y={366} w={150} h={272} hangs>
          <ClipPlayer usual="sway" auto />
          <Sprite picture={straps} />
          <Figure name="boy" who="boy" pose="cheer" hold={{ R: 'bagel' }} mood="happy" angle={180} y={-70} scale={0.66} shadow={false} />
        </Case>
        <Aisle />
        {/* The guard's: the pot and the feet reach as high as these. */}
        <node name="knees" x={98} y={-160} width={58} height={70} anchorY={0} />
        <Thing of="pole" x={212} y={-220} />
        <Figure name="teacher" who="teacher" pose="wave" hold={{ L: 'open-book' }} scale={0.72} x={162} y={-226} />
      </node>
    </Panorama>
    <FindBar titles={['吊环冠军', '免费晾衣', '白菜专座', '火锅专列', '全车直播', '人形门挡', '自带客厅', '赤脚大仙']}>
      <Sprite picture={icons.strap} />
      <Prop of="socks" size={56} isCentred />
      <Sprite picture={icons.cabbage} />
      <Prop of="pot-of-food" size={56} isCentred />
      <Prop of="telephone-receiver" size={56} isCentred />
      <Prop of="man-zombie" size={56} isCentred />
      <Prop of="couch-and-lamp" size={56} isCentred />
      <Prop of="foot" size={56} isCentred />
    </FindBar>
    <Ninth />
  </LevelRoot>
);
