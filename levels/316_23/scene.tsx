/*
 * Lays out the room of level 316_23 as one tree of nodes, with the things in it that can be
 * carried, covered or opened. Each Draggable names by path the nodes it may be dropped on and
 * those that refuse it, and each Cover names what it shows or hides once it is opened. Those
 * strings tie distant branches together, so a renamed node must be renamed in every path that
 * leads to it. LevelCtrl is told the name of the calendar node in the same way.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { ClipPlayer, clip, Mask, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Cover } from 'kits/find/Cover';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { Calendar } from './Calendar';
import { LevelCtrl_316_23 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Online } from './ending';
import { Kids, NAMES } from './kids';

/**
 * Paths from the level's root, one for each entry of NAMES, so the drop targets follow that list.
 */
const kids = NAMES.map((name) => `childs/${name}`);
/**
 * Eight things carry this same rule, so a change here reaches all of them. A child may take them,
 * while the router, the man and the peddler's window refuse.
 */
const forKids = <Draggable onto={kids} refusedBy={['router', 'male', 'window/view/item_12']} />;
/** Of no use to anybody in the room as it is. */
const nobodys = [...kids, 'male'];
/**
 * Four hops in two seconds: y peaks at 120 and is back at 0 every half second, while x runs to
 * 600, which makes 150 for each hop. The frog node starts inactive, so the clip itself has to
 * switch it on at 0 and off again at 2.
 */
const leaps = clip(
  { active: { 0: true, 2: false }, x: { 0: 0, 2: 600 }, y: { 0: 0, 0.25: 120, 0.5: 0, 0.75: 120, 1: 0, 1.25: 120, 1.5: 0, 1.75: 120, 2: 0 } },
  { onTop: true },
);

/**
 * One entry for each door: where its area sits, how high that is, and the name of what stands
 * behind it. The door pictures are moved back by the same y, so 249 - 249 puts the top one at the
 * fridge's own origin. The sprites item_7 and item_81 repeat the y values 249 and 100 by hand, so
 * whoever moves a door must move them too.
 */
const DOORS = { top: { y: 249, h: 110, holds: 'item_7' }, bottom: { y: 100, h: 176, holds: 'item_81' } } as const;

/**
 * What starts inactive waits for something to show it: the curtain's Cover shows the peddler, and
 * the fridge doors show item_7 and item_81. No Cover here shows the horse, the rocket or the
 * spider. Some pairs name each other, such as broom and item_41, or cola and the mint, so that
 * either one can be carried to the other. The tube accepts the curtain as well as the peddler, who
 * is still hidden while it is closed.
 */
export const scene = (
  <LevelRoot name="316_lv_23">
    <LevelCtrl calendar="calendar" />
    <Room name="room" wall="wallpaper" floor="planks" light="morning" y={150} />
    <Thing of="armchair" tone="green" x={244} y={20} scale={1.05} />
    <Sprite name="shade" picture={art.shade} />
    <Sprite picture={art.hearth} y={-200} />
    <node name="window" x={-40} y={296}>
      <node name="view" width={232} height={248}>
        <Mask />
        <Sprite picture={art.outside} />
        <node name="item_12" active={false} width={220} height={240}>
          <Figure name="peddler" who="charmer" costume="farmer" look={{ hat: 'straw' }} mood="happy" x={-16} y={-236} scale={0.82} shadow={false} />
          <Sprite picture={art.wares} x={56} y={18} scale={0.7} />
          <Sprite name="swaps" picture={art.swaps} y={-78} scale={0.94} />
        </node>
      </node>
      <Sprite picture={art.frame} />
      <Thing name="curtain" of="curtain" look="closed" y={150}>
        <Cover way="opens" look="open" sound="lv316_curtain" shows={['window/view/item_12']} hides={['window/curtain/sunbeam']} />
        <Sprite name="sunbeam" picture={art.sunbeam} y={-150} />
      </Thing>
      <Sprite name="item_1" picture={art.dragon} y={-60} active={false} />
    </node>
    <node name="fridge" x={-276} y={20}>
      <Sprite picture={art.fridge.body} />
      {(['top', 'bottom'] as const).map((name) => (
        <node name={name} y={DOORS[name].y} width={170} height={DOORS[name].h}>
          <Cover way="opens" look="open" sound="lv316_open_cabinet" shows={[`fridge/${DOORS[name].holds}`]} />
          <Sprite name="close" picture={art.fridge[name].close} y={-DOORS[name].y} />
          <Sprite name="open" picture={art.fridge[name].open} y={-DOORS[name].y} active={false} />
        </node>
      ))}
      <Sprite name="item_7" picture={art.snowball} y={249} active={false}>
        {forKids}
      </Sprite>
      <Sprite name="item_81" picture={art.mint} y={100} active={false}>
        <Draggable onto={['cola', 'thought']} refusedBy={nobodys} />
      </Sprite>
    </node>
    <Sprite name="item_3" picture={art.cage} x={-276} y={334}>
      {forKids}
    </Sprite>
    <Prop name="item_2" of="kite" size={120} x={146} y={420} isCentred>
      {forKids}
    </Prop>
    <Thing name="item_10" of="dayCalendar" look="first" x={290} y={330} />
    <Sprite name="broom" picture={art.broom} x={148} y={172}>
      <Draggable isSecret onto={['item_41']} refusedBy={nobodys} />
    </Sprite>
    <Sprite name="item_4" picture={art.horse} x={140} y={170} active={false}>
      {forKids}
    </Sprite>
    <Sprite name="cola" picture={art.cola} x={-146} y={84}>
      <Draggable isSecret onto={['fridge/item_81']} refusedBy={nobodys} />
    </Sprite>
    <Sprite name="thought" picture={art.thought} x={-152} y={212} />
    <Sprite name="item_8" picture={art.rocket} x={-146} y={100} active={false}>
      {forKids}
    </Sprite>
    <Figure name="male" who="grandpa" mood="bored" pose="sitRaise" x={244} y={40} scale={0.82} shadow={false}>
      <BubbleAt place="words" firm />
      <Sprite picture={art.screen} y={40}>
        <Worn on="thingR" />
        <Sprite picture={art.spinner} y={14}>
          <ClipPlayer usual="turn" auto />
        </Sprite>
      </Sprite>
    </Figure>
    <Thing name="router" of="router" look="online" y={-282} scale={1.3} />
    <node name="words" x={-40} y={130} />
    <Kids />
    <node name="foamy" x={-296} y={-476} active={false}>
      <Thing of="cat" look="sits" scale={0.8} />
      <Sprite picture={art.foamBeard} y={56} />
    </node>
    <Sprite name="spider" picture={art.spider} x={-70} y={-300} active={false} />
    <Prop name="leaper" of="frog" size={84} x={-180} y={-440} active={false}>
      <ClipPlayer clips={{ leaps }} />
    </Prop>
    <Sprite name="item_5" picture={art.soap} x={-292} y={-436}>
      {forKids}
    </Sprite>
    <Sprite name="item_9" picture={art.frog} x={-180} y={-436}>
      {forKids}
    </Sprite>
    <Sprite name="item_6" picture={art.ball} x={-66} y={-440}>
      {forKids}
    </Sprite>
    <Sprite name="item_41" picture={art.sock} x={44} y={-436}>
      <Draggable onto={['broom']} refusedBy={nobodys} />
    </Sprite>
    <Sprite name="item_11" picture={art.tube} x={176} y={-440} scale={1.06}>
      <Draggable onto={['window/view/item_12', 'window/curtain']} refusedBy={nobodys} />
    </Sprite>
    <node name="calendar" width={720} height={2400} active={false}>
      <Popup panel="./page" veil="./veil" closeButton="." />
      <Calendar />
      <Veil name="veil" />
      <node name="page" width={400} height={520}>
        {/* Whoever still runs out goes on talking. */}
        <KeptFree />
        <Sprite name="today" picture={art.today} />
        <Sprite name="tomorrow" picture={art.tomorrow} active={false} />
        <node name="corner" x={170} y={-220} width={60} height={60} />
      </node>
    </node>
    <Online />
  </LevelRoot>
);
