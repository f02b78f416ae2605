import { Prop, Thing } from 'art/components';
import { colour, TYPE } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Align, ClipPlayer, Label, Layout, Mask, ScrollView, Shape, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv750_9_LevelCtrl as LevelCtrl } from './controller';
import { cutouts, note, paper, peg, rope, shutter, thumb, trigger, wall } from './drawings';
import { Tonight } from './ending';
import { Photos } from './photos';

/** The first one needed hangs in the middle. */
const ORDER = [4, 1, 0, 3, 6, 5, 2];
const [CELL, SMALL] = [150, 0.46];

const Pegged = ({ i }: { i: number }) => {
  const picture = cutouts[i];
  return (
    <node name={`cell${i}`} width={CELL} height={220} anchorY={1}>
      <node name="hanging">
        {i === 0 && <ClipPlayer usual="sway" auto />}
        <Sprite name={`${i}`} picture={picture ?? null} y={(picture?.frame.y ?? 0) * SMALL - 8} scale={SMALL}>
          <Draggable onto={['putPos']} hits="boxes" lifts="up" rise={30} isCentred above={60} grows={1 / SMALL} quietOver="scroll" />
          {/* So large that she is in as soon as she touches the photo, and so small that she can be put back on the line. */}
          <node name="rect" width={240} height={230} />
        </Sprite>
      </node>
      <Sprite picture={peg} />
    </node>
  );
};

export const scene = (
  <LevelRoot name="750_lv_9" panel="750_9" shelf={false}>
    <LevelCtrl content="scroll/content" />
    <Sprite picture={wall} />
    <Sprite picture={paper} />
    <Photos />
    {/* From edge to edge: wherever she is let go on the photo, she is in it, and each of the family can be pulled to her. */}
    <node name="putPos" width={660} height={560} y={150} />
    <Sprite name="note" picture={note} x={-6} y={176} scale={0.9} />
    <node width={660} height={690} y={115}>
      <Mask />
      <Sprite name="err" picture={thumb} opacity={0} />
    </node>
    <Shape name="flash" width={660} height={690} y={115} opacity={0} />
    <Sprite name="right" picture={shutter} y={110} scale={0} opacity={0} />
    <node name="hearts" x={-150} width={10} height={10}>
      <Align top={123} />
      <Label name="bloodLbl" size={TYPE.small} x={-50} outline={colour(TONES.ink.deep)} />
      {[0, 1, 2].map((i) => (
        <Prop name={`heart${i}`} of="red-heart" size={34} isCentred x={42 + i * 38} />
      ))}
    </node>
    <node name="watchdog" x={-262} y={-634}>
      <Prop name="camera" of="camera" size={84} x={110} />
      <Thing name="dog" of="dog" look="sits" scale={0.76} />
      <Sprite picture={trigger} y={46} scale={0.44} />
    </node>
    <node name="scroll" width={720} height={240} y={-334} anchorY={0.9}>
      <ScrollView content="./content" takesOver={false} />
      <Sprite picture={rope} />
      <node name="content" width={CELL * 7} height={220} x={-360} anchorX={0} anchorY={1}>
        <Layout align="middle" />
        {ORDER.map((i) => (
          <Pegged i={i} />
        ))}
      </node>
    </node>
    <Tonight />
  </LevelRoot>
);
