/*
 * Lays out the whole level as one tree: landscape, doors, booth, customer, gate, tools and
 * courier, with the inactive ending last. The tools share the drag settings in WAY, which name the
 * door paths and the other places that answer a drop. The numeric node names are the keys of
 * TOOLS, so a renamed node would lose its reaction.
 */
import { Nature, Prop, Thing } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_37_levelCtrl as LevelCtrl } from './controller';
import { Doors } from './doors';
import * as art from './drawings';
import { Booth, Courier, Ending, Owner } from './people';
import { OTHERS, WAYS } from './tools';

/** Of two doors one sees the one in front, and that has the say. While it still opens, the next tool may already be on its way. */
const WAY = { onto: WAYS, isFirstOnly: true, liftsEarly: true, liftSound: '', refusedBy: OTHERS } as const;
/**
 * The work pass writes its Draggable out instead, because it adds `shownAs` to the same settings.
 */
const Tool = (): Markup => <Draggable {...WAY} />;

/**
 * Node 10 lies inside the booth. There is no node 9, since that step of the answer is the kick,
 * which starts from the courier's leg.
 */
export const scene = (
  <LevelRoot name="516_lv_37" panel="516_37" shelf={false}>
    <LevelCtrl />
    <Nature name="meadow" land="mountain" light="morning" bare />
    <node width={720} height={1800}>
      <ShowTapOnRect />
    </node>
    <Sprite picture={art.grass} y={-130} />
    <Doors />
    <Booth />
    <Owner />
    <Sprite name="gate" picture={art.gate} x={20} y={60} />
    <Thing name="sheep" of="sheep" x={70} y={-312} scale={0.66} />
    <Thing name="lion" of="stoneLion" x={300} y={-302} scale={0.74} />
    <Thing name="7" of="workPass" x={300} y={-220} scale={0.5}>
      <Draggable {...WAY} shownAs="card" />
    </Thing>
    <Thing name="card" of="roomKey" look="card" active={false} />
    <Prop name="1" of="old-key" size={84} isCentred x={-206} y={122}>
      <Tool />
    </Prop>
    <Sprite picture={art.tray} x={102} y={-420} />
    <Prop name="2" of="hammer" size={92} x={-92} y={-430}>
      <Tool />
    </Prop>
    <Prop name="4" of="scissors" size={86} x={-8} y={-426}>
      <Tool />
    </Prop>
    <Thing name="6" of="lighter" x={70} y={-426} scale={0.76}>
      <Tool />
    </Thing>
    <Prop name="8" of="bubbles" size={88} x={136} y={-426}>
      <Tool />
    </Prop>
    <Sprite name="5" picture={art.slider} x={206} y={-386}>
      <Tool />
    </Sprite>
    <Thing name="3" of="vacuum" x={296} y={-432} scale={0.5}>
      <Tool />
    </Thing>
    <Sprite picture={art.flowers} x={-250} y={-610} />
    <Courier />
    <Ending />
  </LevelRoot>
);
