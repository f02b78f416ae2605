import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Cat, Load } from './cats';
import { lv516_35_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Assembled } from './ending';
import { Row } from './NameRow';
import { catNamedata } from './register';

/** Two columns of three desks, from the back to the front. */
const DESKS = [
  [0, 84, 130],
  [1, 262, 130],
  [2, 84, -116],
  [3, 262, -116],
  [4, 84, -394],
  [5, 262, -394],
] as const;
const CATS = DESKS.map(([id]) => `cats/${id}`);
/** Who answers only to food is on the register too: what lies on the name is for its cat. */
const HUNGRY = ['names/3', 'names/4', 'names/5'];
/** The tips of a cat's ears are before the desk behind it: it is enough that food touches who has been called. */
const food = { onto: [...CATS, ...HUNGRY], refusedBy: ['teacher'], hits: 'boxes' } as const;
export const scene = (
  <LevelRoot name="516_lv_35" panel="516_35" shelf={false}>
    <LevelCtrl names="names" hand="hand" music="lv516_35_bgm" />
    <Room name="room" wall="bricks" tone="wood" floor="planks" light="afternoon" y={250} carpet={null} />
    {[-300, -150, 10, 300].map((x, i) => (
      <Sprite picture={art.strings} x={x} y={560 + (i % 2) * 30} />
    ))}
    <Thing of="blackboard" look="blank" x={110} y={436} w={460} h={104} />
    <Sprite name="board" picture={art.board} x={110} y={436} scale={1.16} />
    <Sprite picture={art.beam} y={352} />
    <node name="caravan" y={368}>
      {[0, 1, 2, 3, 4, 5].map((no) => (
        <Load no={no} x={520} />
      ))}
    </node>
    <Thing of="bookStack" x={-236} y={172} scale={1.3} />
    <Figure name="teacher" who="girl" mood="angry" pose="point" look={{ extras: ['glasses'], sewn: art.mouse }} x={-236} y={238} scale={0.5} />
    <Sprite picture={art.sheet} x={-186} y={-112} />
    <node name="names" x={-186}>
      {catNamedata.map((entry) => (
        <Row entry={entry} y={74 - entry.id * 58} />
      ))}
    </node>
    <node name="cats">
      {DESKS.map(([id, x, y]) => (
        <Cat id={id} x={x} y={y} scale={0.86} />
      ))}
    </node>
    <Sprite picture={art.sunbeam} />
    <Thing name="bowl" of="bowl" look="empty" x={-288} y={-474}>
      <Draggable {...food} />
    </Thing>
    <Prop name="banana" of="banana" size={96} x={-176} y={-474}>
      <Draggable {...food} />
    </Prop>
    <Thing name="crisps" of="crisps" look="shut" x={-70} y={-478}>
      <Draggable {...food} />
    </Thing>
    {/* Where the chalk lies in wait; on the register its paw would cover names. */}
    <node name="chalk" x={46} y={-455} width={100} height={110} />
    <node name="hand" x={24} y={-424}>
      <Sprite picture={art.arm} />
      <Sprite name="paw" picture={art.paw} />
    </node>
    <Sprite name="gudie1" picture={art.start} x={-72} y={204}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    {/* From the box over the name, so that the whole hand stays on the screen. */}
    <node name="gudieStart" x={-100} width={2} height={2} />
    <node name="gudieEnd" x={-240} width={2} height={2} />
    <Sprite name="gudiehint" picture={art.slide} x={-186} y={-570} active={false} />
    <node name="visitors" active={false}>
      <Thing name="dog" of="dog" look="runs" x={120} y={-420} scale={1.7} />
      <Figure name="vet" who="neighbour" costume="doctor" mood="happy" pose="offer" look={{ hold: { R: art.syrup } }} x={120} y={-420} scale={1.3} />
    </node>
    <Assembled />
  </LevelRoot>
);
