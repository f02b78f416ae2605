/*
 * Builds the night train as three compartments side by side, at 0, 720 and 1440, with their doors
 * in a node of their own. The picture slides behind the screen, so at -720 the middle one is seen.
 * Hiding places are mostly shut at first: a cover goes away by a tap, a pull or a swipe, and two
 * things, the quilt and the key, have to be dragged to their targets. The tests find all of it by
 * node name.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Cover } from 'kits/find/Cover';
import * as art from './train';

/**
 * In six seconds the hills go 153 to the left, then it starts over. The drawing has to repeat
 * after that same distance, or the jump back would be seen.
 */
const passes = clip({ x: { 6: -153 } }, { onTop: true, loops: true });

/**
 * The mask sits on an inner node, so it cuts the hills, the moonlight and whatever is passed in,
 * such as the cow. Frame and beam stay outside it: the beam hangs at -110, below the lower edge at
 * -85, and would be cut away.
 */
export const Window = ({ name, x, isMoonlit = true, children }: { name: string; x: number; isMoonlit?: boolean; children?: Markup }): Markup => (
  <node name={name} x={x} y={250} width={180} height={170}>
    <node width={180} height={170}>
      <Mask />
      <Sprite picture={art.hills} x={76}>
        <ClipPlayer clips={{ passes }} auto />
      </Sprite>
      <Sprite picture={art.moonlight} x={46} y={44} />
      {children}
    </node>
    <Sprite picture={art.windowFrame} />
    {isMoonlit && <Sprite picture={art.beam} y={-110} />}
  </node>
);
const Sign = ({ name, x }: { name: string; x: number }): Markup => (
  <node name={name} x={x} y={380} width={240} height={50}>
    <Sprite picture={art.noSongs} />
    <Sprite name="top" picture={art.banned} />
  </node>
);

/**
 * The trolley stands before the niche and moves by 100, from -86 to 14, which clears the niche at
 * -90. The suitcase stays where it is and changes its look to empty, and the lamp has both its
 * states as children, of which one starts inactive.
 */
const Left = (): Markup => (
  <node name="left">
    <Sprite picture={art.compartment} />
    <Window name="meadow" x={-238}>
      <Prop name="cow" of="cow" size={74} x={-30} y={-80} />
    </Window>
    <Sign name="sign0" x={-40} />
    <Sprite picture={art.shelfBoard} x={-240} y={-36} />
    <Thing name="goods6" of="suitcase" look="shut" x={-240} y={-30} scale={0.9}>
      <Cover swipe="up" look="empty" how="jelly" sound="lv77_46_open" />
    </Thing>
    <Sprite picture={art.niche} x={-90} />
    <node name="goods7" x={-86} y={-120} width={160} height={190} anchorY={0}>
      <Sprite picture={art.teaTrolley} />
      <Cover swipe="right" moves={{ x: 100 }} sound="lv77_46_open" />
    </node>
    <Sprite picture={art.table} x={130} />
    <Prop name="plant" of="potted-plant" size={84} x={130} y={4} />
    <node name="goods4" x={112} y={296} width={150} height={220}>
      <Sprite name="on" picture={art.lampOn} />
      <Sprite name="off" picture={art.lampOff} active={false} />
      <Cover canBePulled look="off" how="jelly" sound="lv306_button" />
    </node>
  </node>
);
/**
 * Moves are counted from where a thing stands: the drape goes from -274 to -314, and a test
 * expects it beyond -300. The mattress draws nothing and is just the area in which the quilt may
 * land; its path starts with `../`, so both must stay in the same parent. The made bed waits
 * inactive until then. The seat takes nobody before the hat is gone, while the coat is free from
 * the start.
 */
const Middle = (): Markup => (
  <node name="middle" x={720}>
    <Sprite picture={art.compartment} />
    <Window name="window" x={2} isMoonlit={false} />
    <Sprite name="goods5" picture={art.blind} x={2} y={250}>
      <Cover canBePulled moves={{ y: 70 }} sound="lv77_46_cloth" />
    </Sprite>
    <Sign name="sign1" x={2} />
    <Sprite picture={art.berths} x={-236} />
    <node name="mattress" x={-236} y={270} width={216} height={120} />
    <Sprite name="made" picture={art.made} x={-236} y={222} active={false} />
    <Sprite name="goods3" picture={art.drape} x={-274} y={82}>
      <Cover canBePulled moves={{ x: -40 }} sound="lv77_46_cloth" />
    </Sprite>
    <Sprite picture={art.ladder} x={-118} />
    <Sprite name="goods1" picture={art.rolledQuilt} x={-124} y={40}>
      <Draggable onto={['../mattress']} hits="boxes" />
    </Sprite>
    <Sprite picture={art.seat} x={8} y={-88} />
    <Sprite name="goods2" picture={art.hatOnSeat} x={8} y={-40}>
      <Cover canBePulled way="tips" sound="lv77_46_cloth" />
    </Sprite>
    <Thing name="hook" of="hanger" look="coat" x={136} y={206}>
      <ClipPlayer usual="sway" auto />
    </Thing>
  </node>
);
/**
 * Cupboard, locked door and sliding door lie on the same spot, in this order. The test slides the
 * front one by 150, from -40 to 110, then brings the key to the locked one, and after that the
 * hedgehog can go in. Key and lock have to stay siblings for the path to hold.
 */
const Right = (): Markup => (
  <node name="right" x={1440}>
    <Sprite picture={art.compartment} />
    <Window name="window2" x={-238} />
    <Sign name="sign2" x={-40} />
    <Sprite picture={art.table} x={-238} />
    <Sprite name="goods9" picture={art.key} x={-238} y={56}>
      <Draggable onto={['../goods8_rect']} hits="boxes" />
    </Sprite>
    <Sprite picture={art.shelfBoard} x={160} y={262} />
    <Prop name="guitar" of="guitar" size={110} x={112} y={270} />
    <Prop name="luggage" of="luggage" size={92} x={206} y={270} />
    <Prop name="extinguisher" of="fire-extinguisher" size={110} x={130} y={-110} />
    <Sprite picture={art.cupboard} x={-40} y={-120} />
    <Sprite name="goods8_rect" picture={art.lockedDoor} x={-40} y={-120} />
    <Sprite name="goods8" picture={art.slidingDoor} x={-40} y={-120}>
      <Cover swipe="right" moves={{ x: 150 }} sound="lv77_46_door" />
    </Sprite>
  </node>
);
/** One picture with all doors, so that whoever comes in is seen from everywhere. */
const Doors = (): Markup => (
  <node name="door">
    {[0, 1, 2].map((i) => (
      <node name={`door${i}`} x={i * 720 + 270} y={-120}>
        <Sprite name="shut" picture={art.doorShut} />
        <Sprite name="shade" picture={art.silhouette} x={0} y={112} active={i === 1} />
        <node name="open" active={false}>
          <Sprite picture={art.doorOpen} />
          <Figure who="teacher" costume="guard" mood="angry" pose="point" facing="left" scale={0.86} />
        </node>
      </node>
    ))}
  </node>
);

/**
 * The doors come after the compartments and are not their children, so they add the offsets
 * themselves: 270, 990 and 1710.
 */
export const Carriage = (): Markup => (
  <>
    <Left />
    <Middle />
    <Right />
    <Doors />
  </>
);
