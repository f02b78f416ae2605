/** Below deck: four leaks, a washtub, and whoever comes to complain. */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { Within } from 'art/components/Within';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import * as art from './drawings';
import { Ticklish } from './tickle';

/**
 * The middles of the three windows. Cabin hangs a porthole at each, and Complaints puts three
 * fishes round the same points, so moving a window here takes its fishes along. Both use the
 * height 322, as does the pane with the heart in Leaks, which belongs to the middle window. The
 * fishes are picked by (i + k) % 3, so each window begins with a different one: the third fish of
 * the middle window, i = 1 and k = 2, is number 0 and sits at (0, 294).
 */
const PORTS = [-226, 0, 226];
/**
 * The heights of the falling drops, 164 apart. Leaks goes through the list twice, once for the
 * pictures and once for the areas that can be touched, so each area lies on its drop. Both sit in
 * the node that floats, and so they move together. The areas are called drop0_3 to drop2_3: the
 * number after the underscore ties them to the teapot, which is clue 3 and stands under them at
 * the same x.
 */
const DRIPS = [392, 228, 64];

/**
 * The room that the leaks, the tub and the call have in common, so that it stays the same from
 * scene to scene. It returns a list without a node of its own, which makes the walls and windows
 * direct children of the scene that uses it. They must come first there, because later children
 * are painted over earlier ones: the complaining fishes follow right after, in front of the
 * portholes but behind the people.
 */
const Cabin = ({ children }: { children?: Markup }): Markup => [
  <Room wall="panels" floor="planks" floorTone="walnut" light="evening" carpet={null} />,
  PORTS.map((x) => <Sprite picture={art.porthole} x={x} y={322} />),
  children,
];
/** Three at each window. */
const Complaints = ({ name, active = false }: { name: string; active?: boolean }): Markup => (
  <node name={name}>
    {PORTS.flatMap((x, i) =>
      [
        [-30, 14],
        [32, 10],
        [0, -28],
      ].map(([dx = 0, dy = 0], k) => <Sprite picture={art.fishes[(i + k) % 3] ?? null} x={x + dx} y={322 + dy} scale={0.62} active={active} />),
    )}
  </node>
);

/**
 * The numbers in the clue names and the order of the bar belong together: potato_1, toe_2,
 * teapot_3 and patch_4 match the four titles and the four small pictures, so all three have to be
 * changed at once. An Also widens the clue with the same number, as spray_2 does for the toe. The
 * clues may be found in any order. What comes later is already here but hidden: the heart, the
 * jet, the gift, the slip. Jet and cork share the point (20, -480), so the water rises exactly
 * where the cork was. A bubble finds its place through a sibling's name.
 */
export const Leaks = () => (
  <Scene name="leaks" isFirst>
    <Cabin />
    <node name="pane" y={322} width={150} height={150}>
      <Prop name="heart" of="red-heart" size={76} isCentred active={false} />
    </node>
    <Clue name="potato_1" x={-262} y={130} w={130} h={130}>
      <Sprite name="potato" picture={art.potato} />
    </Clue>
    {/* What spouts past it. */}
    <Also name="spout_1" x={-262} y={108} w={190} h={110} />
    <Thing of="roundTable" x={120} y={-190} scale={0.86} />
    <node name="drops" x={112}>
      <ClipPlayer usual="float" auto />
      {DRIPS.map((y) => (
        <Sprite picture={art.drop} {...{ y }} />
      ))}
      {DRIPS.map((y, i) => (
        <Also name={`drop${i}_3`} x={0} y={y} w={70} h={110} />
      ))}
    </node>
    <Clue name="teapot_3" x={112} y={-14} w={130} h={110}>
      <Sprite picture={art.brims} y={-4} />
      <Prop name="teapot" of="teapot" size={118} isCentred />
    </Clue>
    <Clue name="patch_4" x={-268} y={-40} w={130} h={110}>
      <Sprite picture={art.patch} />
    </Clue>
    <Sprite name="leak" picture={art.leak} x={-10} y={-310} />
    <Figure name="guard" who="guard" look={{ sewn: [art.onDuty] }} mood="smug" pose="showLeg" x={-90} y={-280} scale={0.9}>
      <BubbleAt place="../guardsWords" firm />
    </Figure>
    {/* Above him: as soon as the cork is out, there would seem to be more room above her. */}
    <node name="guardsWords" x={-72} y={150} />
    <Sprite name="shoe" picture={art.shoe} x={-214} y={-322} scale={0.8} />
    <Clue name="toe_2" x={-10} y={-276} w={150} h={100}>
      <Sprite name="fountain" picture={art.fountain} y={-34} />
    </Clue>
    {/* His foot, and the spray at it. */}
    <Also name="spray_2" x={-30} y={-204} w={100} h={60} />
    <Figure name="wife" who="neighbour" mood="smug" pose="hips" x={262} y={-330} scale={0.9}>
      <BubbleAt place="../words" firm />
    </Figure>
    {/* Above her: from anywhere else they would seem to come out of the teapot. */}
    <node name="words" x={254} y={116} />
    <Sprite name="jet" picture={art.jet} x={20} y={-480} active={false} />
    <node name="gift" x={20} y={-170} active={false}>
      <node name="mouth" y={60} />
      <Sprite name="weeds" picture={art.weeds} width={220} height={220}>
        <StandsOut />
      </Sprite>
      <Sprite name="carp" picture={art.upRight.cheeky} scale={0.8} active={false} />
    </node>
    <Sprite name="slip" picture={art.slip} x={0} y={-404} active={false} />
    <Sprite name="cork" picture={art.cork} x={20} y={-480} scale={0.82} />
    <FindBar titles={['土豆', '脚趾', '茶壶', '补丁']}>
      <Prop of="potato" size={52} isCentred />
      <Prop of="foot" size={52} isCentred />
      <Prop of="teapot" size={52} isCentred />
      <Prop of="adhesive-bandage" size={52} isCentred />
    </FindBar>
  </Scene>
);

/** The carp has moved in, and laughs. */
export const Tub = () => (
  <Scene name="tub">
    <Cabin />
    <Complaints name="onlookers" />
    <Figure name="king" who="boss" costume="emperor" look={{ hat: 'crown' }} mood="angry" pose="hips" x={70} y={-166} scale={1.4} active={false} />
    <Figure name="hostess" who="neighbour" mood="happy" pose="plead" x={-262} y={-200} scale={0.96}>
      <BubbleAt place="../words" firm />
    </Figure>
    {/* Above her: beside her they would be the carp's. */}
    <node name="words" x={-220} y={140} />
    <Thing name="woodTub" of="woodTub" look="water" x={-10} y={-380} scale={2}>
      <Within name="bath">
        <node name="carp" x={16} y={122} scale={0.52}>
          {(['lies', 'waits'] as const).map((name, i) => (
            <Sprite name={name} picture={art.onBack[name]} active={!i}>
              <node x={-190} y={50} width={230} height={200}>
                <KeptFree />
              </node>
            </Sprite>
          ))}
          <Sprite name="sits" picture={art.upRight.pants} x={-130} y={40} active={false} />
          <node name="mouth" x={-120} y={60} />
        </node>
      </Within>
    </Thing>
    <Figure name="tickler" who="guard" look={{ hold: { R: art.duster } }} mood="puzzled" pose="point" facing="left" x={268} y={-340} scale={1.06} />
    {/* All of it that looks out of the tub: it is ticklish everywhere. */}
    <node name="skin" x={-40} y={-74} width={506} height={306}>
      <Ticklish feather="../feather" owner="../woodTub/bath/carp" tickler="../tickler" tub="../woodTub" sound="lv306_32_28" />
      {/* Between the duster and the guard: a hand shows it there. */}
      <node name="belly" x={110} y={-16} width={160} height={50} />
      <node name="there" x={30} y={-16} width={10} height={10} />
    </node>
    <Sprite name="feather" picture={art.feather} active={false} />
  </Scene>
);

/** What they have wished for, and what it does to a small boat. */
export const Outside = () => (
  <Scene name="outside">
    <Room wall="plain" tone="grey" floor="planks" light="night" carpet={null} />
    <Sprite picture={art.rain} y={200} />
    <node name="afloat">
      <node name="wish" y={-20}>
        <Thing name="money" of="coins" look="heap" shine={80} scale={4.4} />
        <Sprite name="house" picture={art.palace} scale={1.3} active={false} />
      </node>
      <Sprite picture={art.hullOnly} y={-160} />
      <ClipPlayer usual="float" auto />
    </node>
    <Sprite picture={art.waves} y={-150} />
  </Scene>
);

/** Somebody wants all of it back. */
export const Call = () => (
  <Scene name="call">
    <Cabin />
    <Complaints name="ani" />
    <Figure name="listener" who="guard" mood="happy" pose="cheer" x={-236} y={-300} scale={1.02} />
    <Figure name="role" who="neighbour" look={{ extras: ['earrings'] }} mood="smug" pose="proud" x={226} y={-300} scale={1.02} />
    <Thing of="roundTable" look="laid" x={0} y={-390} scale={1.3} />
    <Prop name="shell" of="spiral-shell" size={190} x={-30} y={-196} />
    <Prop name="beizi" of="hot-beverage" size={96} x={118} y={-196} />
  </Scene>
);

/**
 * The same panels and planks as in the cabin, but at night and without the portholes. The order
 * matters: the shadow comes after the door and so falls on it, and the two people come last and
 * stand in front of both. The guard is seen from behind, as he is facing the door. The shadow and
 * both figures have names so that they can be addressed; the door itself needs none.
 */
export const Door = () => (
  <Scene name="door">
    <Room wall="panels" floor="planks" floorTone="walnut" light="night" carpet={null} />
    <Sprite picture={art.door} y={-150} />
    <Sprite name="shade" picture={art.shadowed} y={140} scale={0.62} />
    <Figure name="asks" who="guard" mood="scared" pose="stand" view="back" x={-200} y={-420} scale={1.1} />
    <Figure name="hides" who="neighbour" mood="scared" pose="hide" x={230} y={-400} scale={1} />
  </Scene>
);

/** As long as somebody speaks of it. */
const greets = clip({
  angle: { 0: 0, 0.3: -20, 0.6: 14, 0.9: -20, 1.2: 14, 1.5: -20, 1.8: 14, 2.1: -20, 2.4: 14, 2.7: 0 },
  scale: { 0: 0.72, 0.3: [0.92, 'backOut'], 2.4: 0.92, 2.7: 0.72 },
});
/**
 * The stranger is drawn this much larger than his scene. The node on his face is scaled by 1 /
 * KING to undo it, so the sizes of the moustache clue are scene sizes again: its 200 by 90 would
 * otherwise grow to 272 by 122. Both places read this constant, so his height can be changed
 * without touching the clue.
 */
const KING = 1.36;
/**
 * This bar goes on counting where the first one stopped: with first at 5, its four titles stand
 * for moustache_5, umbrella_6, briefcase_7 and puddle_8, in that order. The umbrella needs two
 * areas because of its shape. The upper one is 250 high round y 262 and ends at 137, just where
 * handle_6, 142 high round 66, begins, so no gap is left between them. The whisker's scale of 0.72
 * is also the first and last value in greets; change one without the other and the moustache jumps
 * when the clip starts.
 */
export const Visitor = () => (
  <Scene name="visitor">
    <Room wall="panels" floor="planks" floorTone="walnut" light="evening" carpet={null} />
    <Sprite picture={art.doorway} y={-170} scale={1.16} />
    <Figure
      name="stranger"
      who="boss"
      costume="coat"
      look={{ dyes: { main: 'gold' }, ...art.raincoat }}
      mood="angry"
      pose="stand"
      x={0}
      y={-220}
      scale={KING}
    >
      {/* It goes where his head goes. */}
      <node scale={1 / KING}>
        <Worn on="face" />
        <Clue name="moustache_5" x={0} y={30} w={200} h={90}>
          <Sprite name="whisker" picture={art.whisker} scale={0.72}>
            <ClipPlayer clips={{ greets }} />
          </Sprite>
        </Clue>
      </node>
    </Figure>
    <Clue name="umbrella_6" x={214} y={262} w={240} h={250}>
      <Sprite name="upturned" picture={art.upturned} y={-12} />
    </Clue>
    <Also name="handle_6" x={226} y={66} w={90} h={142} />
    <Clue name="briefcase_7" x={-196} y={-82} w={170} h={230}>
      <Sprite name="claw" picture={art.claw} y={6} />
      <Thing of="briefcase" x={0} y={-108} />
    </Clue>
    <Clue name="puddle_8" x={10} y={-296} w={230} h={110}>
      <Sprite name="reflection" picture={art.reflection} />
    </Clue>
    <Figure name="asked" who="guard" view="back" x={-276} y={-740} scale={1.12}>
      <BubbleAt place="../hisWords" firm />
    </Figure>
    <Figure name="wonders" who="neighbour" view="back" x={116} y={-800} scale={1.12}>
      <BubbleAt place="../herWords" firm />
    </Figure>
    {/* Each above his own head: between the two of them, words are anybody's. */}
    <node name="hisWords" x={-244} y={-330} />
    <node name="herWords" x={232} y={-340} />
    <FindBar name="bar2" first={5} titles={['胡须', '雨伞', '皮箱', '倒影']}>
      <Sprite picture={art.rimmed} scale={0.26} />
      <Sprite picture={art.upturned} scale={0.18} y={5} />
      <Prop of="briefcase" size={52} isCentred />
      <Prop of="crown" size={52} isCentred />
    </FindBar>
  </Scene>
);
