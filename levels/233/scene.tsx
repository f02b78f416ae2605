/*
 * Lays out the garage as one tree: the car on its lift, the tools that make it shine, and the
 * furniture that hides some of them. The layout carries hardly any behaviour; LevelCtrl sits in
 * the tree, and other modules reach nodes by name. The cues in things.ts, for example, move
 * touchNode_4 or hide touchNode_5/corner, so a renamed or moved node has to be changed there as
 * well.
 */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Car } from './car';
import { LC_233 as LevelCtrl } from './controller';
import { Pushed } from './ending';
import * as art from './garage';
import { HOME } from './things';

/**
 * Gives each tool the same box of 130 by 110, however small its picture is. Width and height stand
 * after the spread, so a caller cannot override them, while active passes through it to the node.
 * In objNode the columns are 200 apart and the rows 130, so neighbouring boxes do not overlap.
 */
const Tool = ({ name, x, y, children, ...node }: { name: string; x: number; y: number; active?: boolean; children: Markup }): Markup => (
  <node name={name} {...{ x, y }} {...node} width={130} height={110}>
    {children}
  </node>
);

/**
 * One stroke lasts 0.4: y goes to 26 by 0.2 and is back at 0 at the end, so the loop repeats
 * without a jump.
 */
const scrubs = clip({ y: { 0.2: [26, 'sineInOut'], 0.4: [0, 'sineInOut'] } }, { onTop: true, loops: true });

/**
 * Order matters among siblings: each cover comes after the tool it hides, and the car stands
 * between washBack and washFront. The positions of covers count from their own parent, which is
 * why COVERS can slide the cupboard door with x: -150 alone. The hidden node place shares HOME
 * with the car, so both keep the same spot if the lift is moved.
 */
export const scene = (
  <LevelRoot name="233_lv_1">
    <LevelCtrl music="bgm_233" />
    <node name="gameNode">
      <Sprite picture={art.garage} />
      <Sprite picture={art.banner} x={-40} y={440} scale={0.94} />
      <node name="rect_3" x={238} y={190}>
        <Sprite name="cabin" picture={art.washBack} />
      </node>
      <node name="cupboard" x={-292} y={190}>
        <Sprite picture={art.cupboard} />
        <Tool name="paint" x={0} y={-50}>
          <Thing of="paintCan" look="open" tone="red" y={-50} />
        </Tool>
        <node name="touchNode_4">
          <Sprite picture={art.cupboardDoor} />
        </node>
      </node>
      <Sprite picture={art.lift} x={-50} y={48} />
      <node name="neck" x={-50} y={12} width={300} height={76} />
      <node name="legs" x={-40} y={-116}>
        <Sprite picture={art.legs} />
        <Sprite name="spanner" picture={art.spanner} x={134} y={-34} />
        <Sprite name="hand" picture={art.hand} x={92} y={-10} active={false} />
      </node>
      <node name="drawers" x={-284} y={-90}>
        <Sprite picture={art.drawers} />
        <Tool name="wax" x={0} y={46} active={false}>
          <Sprite picture={art.wax} />
        </Tool>
        <node name="touchNode_5" width={150} height={150}>
          <Sprite picture={art.drawerFront} />
          <Sprite name="corner" picture={art.corner} />
        </node>
      </node>
      <node name="niche" x={274} y={-90}>
        <Sprite picture={art.niche} />
        <Tool name="bowTie" x={0} y={0} active={false}>
          <Sprite picture={art.bowTie} scale={0.8} />
        </Tool>
        <node name="touchNode_7">
          <Sprite name="chuanglian-1" picture={art.shutter} />
          <Sprite name="chuanglian-2" picture={art.shutterUp} active={false} />
        </node>
      </node>
      <Sprite picture={art.bench} y={-206} />
      <node name="objNode">
        <Tool name="battery" x={-200} y={-290}>
          <Sprite picture={art.battery} />
        </Tool>
        <Tool name="grille" x={0} y={-290}>
          <Sprite picture={art.grille} />
        </Tool>
        <Tool name="scissors" x={200} y={-290}>
          <Prop of="scissors" size={104} isCentred />
        </Tool>
        <Tool name="pump" x={-200} y={-420}>
          <Sprite picture={art.pump} />
        </Tool>
        <Tool name="hubcaps" x={0} y={-420}>
          <Sprite picture={art.hubcaps} />
        </Tool>
        <Tool name="rag" x={200} y={-420}>
          <Thing of="rag" y={-36} />
        </Tool>
      </node>
      <node name="place" {...HOME} width={300} height={312} anchorY={0} active={false} />
      <Car name="role" {...HOME} scale={1.04} />
      <Sprite name="backBrush" picture={art.backBrush} x={70} y={272} active={false}>
        <ClipPlayer clips={{ scrubs }} auto />
      </Sprite>
      <Sprite name="washFront" picture={art.washFront} x={238} y={190} />
      {/* It falls on him while he still hangs on the finger, too. */}
      <Sprite name="water" picture={art.water} x={238} y={190} zIndex={1001} active={false}>
        <ClipPlayer usual="tremble" auto />
      </Sprite>
    </node>
    <CounterSign name="lbl_progress" x={-40} y={-196} w={250} />
    {/* On its corner: before the shoes nobody would see it. */}
    <Prop name="crowned" of="crown" size={84} x={-156} y={-158} angle={16} active={false} />
    <Pushed />
  </LevelRoot>
);
