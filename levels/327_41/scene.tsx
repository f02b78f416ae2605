/*
 * Lays out the stage as one tree. A panorama 1800 wide holds the sleepers and their surroundings,
 * while the boy and the pump are its siblings, so shifting the panorama leaves them where they
 * are. Every sleeper is a Lying node with two pictures, flat and blown up, of which the flat one
 * shows first. Three sleepers start inactive: in the cabin, in the freezer and under the manhole
 * cover. Node names matter here, because the speech bubbles in LOOKS look up godSays and mouseSays
 * by path.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, Label, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_327_41 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Afloat } from './ending';
import { Lying } from './sleepers';

/** Whoever stands the pump on top of something has brought it there, too. Above the freezer's left end is the cabin's door. */
const ON_FREEZER = [
  { x: -130, y: 0 },
  { x: 130, y: 0 },
  { x: 130, y: 270 },
  { x: -70, y: 270 },
  { x: -70, y: 160 },
  { x: -130, y: 160 },
];
/**
 * In the cover's own units, which its scale of 1.2 enlarges: the area is 192 wide on the stage and
 * goes from about 34 below the cover's middle to 144 above it, so a pump standing upright on the
 * cover still overlaps it.
 */
const ON_MANHOLE = [
  { x: -80, y: -28 },
  { x: 80, y: -28 },
  { x: 80, y: 120 },
  { x: -80, y: 120 },
];

/**
 * Siblings are painted in order, so the beggar comes before the freezer pictures and lies inside,
 * behind the front. Reach and under are in the sleeper's own scale. For the god, 155 up and 260
 * down give a rect 415 high, centred at -52.5; at scale 0.66 its lower edge is about 172 below
 * him, near y -66, so a pump held against the plinth counts as well.
 */
export const scene = (
  <LevelRoot name="327_lv_41" panel="327_41" shelf={false}>
    <LevelCtrl />
    <Panorama w={1800}>
      <Sprite picture={art.ground} x={-400} y={80} anchorX={0} />
      <Sprite picture={art.bunting} x={-380} y={400} />
      <Thing name="tv" of="scoreBoard" x={480} y={110} w={360} h={300}>
        <Lying who="emcee" x={0} y={112} scale={0.62} reach={290} wide={580} />
      </Thing>
      <Prop of="bird" size={60} x={-150} y={214} />
      <node name="toilet" x={1110} y={-20} width={208} height={320} anchorY={0}>
        <Sprite name="close" picture={art.cabinShut} />
        <Sprite name="open" picture={art.cabinOpen} active={false} />
        <Lying who="oldman" x={-6} y={6} scale={0.62} reach={500} active={false} />
      </node>
      <Sprite picture={art.plinth} x={850} y={-60} />
      <Lying who="god" x={850} y={106} scale={0.66} under={260} />
      <Thing of="hurdle" x={310} y={-130} />
      <Lying who="dog" x={310} y={-30} scale={0.8} under={130} />
      {/* These two can be pumped up by their long hair, too. */}
      <Lying who="female" x={-190} y={-150} scale={0.82} wide={350} />
      <node name="icoBox" x={1296} y={-170} width={260} height={160} anchorY={0}>
        <Outline corners={ON_FREEZER} />
        <Lying who="beggar" x={0} y={96} scale={0.66} up={60} reach={280} under={145} active={false} />
        <Thing name="close" of="iceFreezer" look="shut" scale={1.3}>
          <Sprite picture={art.limpLeg} x={-72} y={101} scale={0.7} />
        </Thing>
        <Thing name="open" of="iceFreezer" look="open" scale={1.3} active={false} />
      </node>
      {/* Pushed aside, the cover lies behind her and behind the table. */}
      <Sprite picture={art.hole} x={1170} y={-352} scale={1.2} />
      <Thing name="plat" of="manhole" look="closed" x={1170} y={-350} scale={1.2}>
        <Outline corners={ON_MANHOLE} />
        <ClipPlayer usual="breathe" auto />
        <Draggable isSecret />
      </Thing>
      <Lying who="neighbor" x={1170} y={-356} scale={0.7} active={false} />
      <Sprite picture={art.table} x={850} y={-330} />
      <Lying who="mouse" x={900} y={-226} scale={0.8} under={130} />
      <Lying who="male" x={90} y={-290} scale={0.86} wide={350} />
      <Sprite picture={art.mat} x={560} y={-320} />
      <Lying who="oldwoman" x={560} y={-312} scale={0.82} />
      {/* Right beside them: any farther away their words would be the reporter's, and the old woman's. */}
      <node name="godSays" x={850} y={330} />
      <node name="mouseSays" x={1066} y={-176} />
    </Panorama>
    <Figure name="boy" who="boy" mood="laughing" pose="point" x={-256} y={-590} scale={1.05} />
    {/* It is taken by its number, too. */}
    <node name="dumbbell" x={-40} y={-466} width={204} height={206} anchorX={0.37}>
      <Sprite picture={art.pump} x={-20} y={-94} />
      <Label name="lbl" text="x10" size={44} color={0xffffff} outline={0x4b3b6b} x={72} y={-34} />
      <node name="rect" width={144} height={204} />
      <Draggable after="back" isCentred />
    </node>
    <Afloat />
  </LevelRoot>
);
