/** Four rooms, and in each of them somebody who would like to stay. */
import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { Stand } from 'kits/dress/Stand';
import { Clerk, Ghostly, looks, Pig, Tired } from './costumes';
import * as art from './drawings';

/**
 * The floor line that the stands of all four rooms share. Whatever stands in them is placed from
 * here, not from the middle of the room.
 */
const FOOT = -368;

/**
 * The order hides the mask: cupboard first, then the mask, then the door at the cupboard's own
 * place and scale. The red paint waits inactive exactly where the grey one stands, so one can turn
 * into the other without a jump, with the steam above both. The ghost hovers, hence its y of 30
 * over the floor line.
 */
const Ghost = (): Markup => (
  <node name="room101">
    <Room wall="wallpaper" tone="violet" floor="planks" floorTone="violet" light="night" />
    <Sprite picture={art.lamps} y={462}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Sprite picture={art.cupboard} x={290} y={150} scale={0.66} />
    <Sprite name="mianju" picture={art.maskOnHook} x={290} y={246} scale={0.84} />
    <Sprite name="muguimen" picture={art.cupboardDoor} x={290} y={150} scale={0.66}>
      <StandsOut />
    </Sprite>
    <Stand foot={FOOT}>
      <Figure name="role" who="ghost" mood="sad" move="hover" y={30} scale={1.42}>
        <Ghostly />
      </Figure>
    </Stand>
    <Sprite name="huiyaoshui" picture={art.greyPaint} x={-56} y={-336}>
      <Draggable />
    </Sprite>
    <Sprite name="hongyaoshui" picture={art.redPaint} x={-56} y={-336} active={false} />
    <Sprite name="eff" picture={art.steam} x={-56} y={-270} active={false} />
    <Sprite name="pohongyi" picture={art.jumperOnFloor} x={-262} y={-410} />
    <Sprite name="tuoba" picture={art.wigOnFloor} x={-152} y={-480} />
    <Thing name="lanzhu" of="candle" scale={0.76} x={-18} y={-480} light="day" />
  </node>
);

/**
 * The shirt and the iron lie here under the names the controller looks up when it loads, and it
 * lets each be dropped on the other. The steam comes after the stand and so rises in front of the
 * figure. Clerk is used without shown: he starts with the green face and has neither tie nor hat.
 */
const Zombie = (): Markup => (
  <node name="room102">
    <Room wall="panels" tone="teal" floor="carpet" floorTone="teal" light="night">
      <Thing of="desk" x={230} scale={0.9} />
      <Thing of="laptop" look="work" x={300} y={-14} scale={0.7} />
    </Room>
    <Thing of="clock" x={110} y={400} scale={1.2} />
    <Stand foot={FOOT}>
      <Figure name="role" who="zombie" mood="calm" scale={1.2}>
        <Clerk />
      </Figure>
    </Stand>
    <Sprite name="steam" picture={art.steam} x={165} y={-10} active={false} />
    <Sprite name="kouhong" picture={art.tieAlone} x={256} y={300} />
    <Sprite name="baiyifu1" picture={art.shirt} x={-56} y={-330} />
    <Sprite name="maozi1" picture={art.bowlerOnFloor} x={-268} y={-474} />
    <Sprite name="shuibei" picture={art.water} x={-146} y={-480} />
    <Thing name="niutietu" of="iron" look="hot" x={-14} y={-486} light="day" />
  </node>
);

/**
 * Two bodies share one stand, the charmer and an inactive pig. The pig's anchorY of 0 puts its
 * origin at the feet, so it stands on the same floor line. The smoke is drawn after both and can
 * cover the change from one to the other. Two bottles are on offer, although he gets through the
 * door without either.
 */
const Human = (): Markup => (
  <node name="room103">
    <Room wall="stripes" tone="blue" floor="planks" floorTone="blue" light="night">
      <Thing of="desk" x={230} scale={0.9} />
      <Thing of="laptop" look="work" x={290} y={-14} scale={0.8} shine={1} />
    </Room>
    <Thing of="clock" x={110} y={400} scale={1.2} />
    <Sprite picture={art.takeaways} x={20} y={-170} scale={0.9} />
    <Sprite picture={art.takeaways} x={300} y={-330} />
    <Stand foot={FOOT}>
      <Figure name="role" who="charmer" look={looks.tired} mood="sleepy" scale={1.16}>
        <Tired />
      </Figure>
      <node name="pig" active={false} width={250} height={340} anchorY={0}>
        <Pig />
      </node>
    </Stand>
    <Thing name="eff" of="smoke" look="big" x={165} y={-160} scale={2.6} active={false} />
    <Sprite name="xifashui" picture={art.lotion} x={-224} y={-480} />
    <Sprite name="danyao" picture={art.brew} x={-76} y={-480} />
  </node>
);

/**
 * Three strokes from 190 down to 40, each 0.4 long, with 0.1 to lift the comb again. x is at -60,
 * 0 and 60 when they begin, so the strokes lie side by side. The last one ends below, at 1.4, and
 * is not lifted.
 */
const combs = clip({
  y: { 0: 190, 0.4: [40, 'sineInOut'], 0.5: 190, 0.9: [40, 'sineInOut'], 1: 190, 1.4: [40, 'sineInOut'] },
  x: { 0: -60, 0.5: 0, 1: 60 },
});
/**
 * The role is no Figure but a node with one sprite for each look, so a look such as 'uneasy' or
 * 'onEnd' has to be the name of a child. The mirror's pictures go by number in the same way, and
 * the controller switches on 'mirror/2'. Under the floorboard lie first the gap and then one half
 * of the comb, both covered by it. The whole comb, the lit lamp and the sword are there from the
 * start but inactive; the negative scaleX turns the lit lamp round.
 */
const Fluff = (): Markup => (
  <node name="room104">
    <Room wall="wallpaper" tone="pink" floor="planks" floorTone="pink" light="night" />
    <Thing of="vacuum" look="choked" x={20} y={-190} scale={0.9} />
    <node name="mirror" x={290} y={96}>
      <Sprite picture={art.looking} scale={1} />
      <Sprite name="0" picture={art.lit} scale={1} active={false} />
      <Sprite name="1" picture={art.alike} active={false} />
      <Sprite name="2" picture={art.stared} active={false} />
    </node>
    <Stand foot={FOOT}>
      <node name="role" width={230} height={240} anchorY={0} scale={1.42}>
        <ClipPlayer usual="breathe" auto />
        <Sprite name="ball" picture={art.ball} />
        <Sprite name="groomed" picture={art.groomed} active={false} />
        <Sprite name="uneasy" picture={art.uneasy} active={false} />
        <Sprite name="onEnd" picture={art.onEnd} active={false} />
      </node>
      <Sprite name="ploughs" picture={art.comb} active={false}>
        <ClipPlayer clips={{ combs }} />
      </Sprite>
    </Stand>
    <Thing name="lamp" of="deskLamp" look="on" x={326} y={-420} scaleX={-1.2} scaleY={1.2} active={false} light="day" />
    <Thing name="ggx" of="deskLamp" look="off" x={-94} y={-346} light="day" />
    <Sprite picture={art.gap} x={-226} y={-440} />
    <Sprite name="shuzi2" picture={art.combLeft} x={-226} y={-440} />
    <Thing name="diban" of="floorboard" look="loose" x={-226} y={-436} light="day">
      <StandsOut />
    </Thing>
    <Sprite name="shuzi1" picture={art.combRight} x={-40} y={-452}>
      <Draggable refusedBy={['../rect']} />
    </Sprite>
    <Sprite name="shuzi3" picture={art.comb} x={-56} y={-452} active={false} />
    <Sprite name="sword" picture={art.truth} x={130} y={236} active={false}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
  </node>
);

/**
 * None of the rooms has a position, so all four lie on the same spot and only one can be seen
 * properly at a time. Names such as role and eff occur in more than one of them; a path that
 * begins with the room, like 'room104/sword', tells them apart.
 */
export const Dormitory = (): Markup => (
  <node name="scenes">
    <Ghost />
    <Zombie />
    <Human />
    <Fluff />
  </node>
);
