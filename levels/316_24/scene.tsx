/*
 * Lays out the whole level as one tree in which later nodes cover earlier ones. The room, the
 * hatch and the door come first, then the back row, the front row and the teacher, then the
 * register with its tools, and the ending last of all. The chopstick and the cat name their
 * targets by path, so those paths must match the nodes inside `Names`. Dishes, shut door,
 * drumstick and tips are in place from the start, but inactive.
 */
import { Figure, Room, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { FillBar } from 'art/components/ui/FillBar';
import { CountdownPill } from 'art/components/ui/pills';
import type { Look } from 'art/figure';
import { at } from 'art/svg';
import { Align, ClipPlayer, Mask, Sprite } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_24 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Served } from './ending';
import { NAMES } from './lines';
import { Row } from './pupils';
import { Names } from './Register';

/**
 * Paths of the eight entries, from `names/name1` to `names/name8`. The entry that holds the right
 * target is among them, because the target is a node deeper inside it.
 */
const OTHERS = NAMES.map((_, i) => `names/name${i + 1}`);
/**
 * These names are given in pupils.tsx, where number 0 becomes `ren_1`.
 */
const HUNGRY = [...NAMES.map((_, i) => `ren_${i + 1}`), 'teacher'];
/**
 * The glasses are drawn as part of her figure. The empty node `glasses` further down has a
 * position of its own, so whoever moves the teacher must move it as well.
 */
const SHORT_SIGHTED: Partial<Look> = { hat: null, extras: ['earrings'], sewn: [{ bone: 'fringe', art: at(0, -92, art.glasses), isHigh: true }] };

/**
 * The cook is cut off at y 334, and the counter, which reaches from 340 down to 302, hides that
 * cut. Dishes stand in two rows of four: `dish6` has i = 5 and so lies at x -156 in the lower row.
 * `penRest` starts at the very point where `hand` lies, and stays there when the brush is moved.
 */
export const scene = (
  <LevelRoot name="316_lv_24">
    <LevelCtrl />
    <Room name="room" wall="lattice" floor="planks" light="day" y={220} />
    <Sprite picture={art.hatch} x={-84} y={404} />
    {/* Only what looks out of the hatch; there is a wall below it. */}
    <node y={334} width={720} height={400} anchorY={0}>
      <Mask />
      <Figure name="cook" who="granny" mood="cheeky" x={71} y={-84} scale={0.62} shadow={false} />
    </node>
    <Sprite picture={art.counter} x={-84} y={340} />
    {art.dishes.map((dish, i) => (
      <Sprite name={`dish${i + 1}`} picture={dish} x={-216 + (i % 4) * 60} y={i < 4 ? 436 : 386} scale={0.6} active={false} />
    ))}
    <Sprite name="steam" picture={art.steam} x={216} y={330} scale={1.3}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <node name="door" x={286} y={330}>
      <Sprite name="open" picture={art.door.open} y={-150} />
      <Sprite name="shut" picture={art.door.shut} y={-150} active={false} />
    </node>
    <Row from={4} y={176} />
    <Row from={0} y={20} />
    <Figure name="teacher" who="teacher" costume="scholar" look={SHORT_SIGHTED} mood="puzzled" x={-284} y={-36} scale={0.86} />
    {/* On her forehead. */}
    <node name="glasses" x={-267} y={300} width={96} height={52} />
    <Sprite name="drumstick" picture={art.drumstick} x={-214} y={120} active={false} />
    <Sprite picture={art.register} y={-262} />
    <FillBar name="progress" w={660} h={26} value={1} tone="red" y={-54} />
    <Names />
    {/* As large as what is seen of the brush there. */}
    <node name="penRest" x={314} y={-496} width={50} height={100} anchorX={0} anchorY={0} />
    <Sprite name="stateNode_12" picture={art.chopstick} x={-230} y={-512}>
      <Draggable onto={['names/name1/wrong/stateNode_11']} refusedBy={[...OTHERS, ...HUNGRY]} />
    </Sprite>
    <Thing name="stateNode_62" of="cat" look="sleeps" x={0} y={-570}>
      <Draggable onto={['names/name6/wrong/stateNode_61']} refusedBy={[...OTHERS, ...HUNGRY]} />
    </Thing>
    <CaptionButton name="answerBtn" caption="查看答案" tone="green" w={170} h={60} x={-250} y={-590} />
    <Sprite name="hand" picture={art.brush} x={314} y={-496} />
    <Sprite name="tip0" picture={art.tip0} x={78} y={-18} active={false} />
    <Sprite name="tip1" picture={art.tip1} x={78} y={-18} active={false} />
    <CountdownPill name="time" x={240}>
      <Align top={101} />
      <LevelClock totalTime={120} step={0.1} rounds="down" loses={false} />
    </CountdownPill>
    <Served />
  </LevelRoot>
);
