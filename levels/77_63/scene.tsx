/*
 * Builds the whole level as one tree of nodes, from the wall and the queue to the things on the
 * pavement and the ending. The controller and the tricks find nodes by name, so a name changed
 * here has to change there as well. The numbers 0 to 9 tie things together: they name a place in
 * the queue, its dancer in the hall and a light on the street. What turns up later is already in
 * the tree, but inactive.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, type Markup, Mask, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Level_77_63 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Morning } from './ending';
import { seniors, young } from './seniors';

/** The street lies a little lower than the wall's foot. */
const STREET = -120;
/**
 * The controller takes the same 0.05 off whenever the queue moves up, so both have to change
 * together.
 */
const STEP_SIZE = 0.05;
/**
 * Place 0 has 0.76 and place 9 has 1.21: the end of the queue is nearest to the viewer.
 */
const size = (place: number): number => 0.76 + place * STEP_SIZE;

/** Where the light of each dancer falls. */
const SPOTS = [
  [40, -160],
  [-250, -250],
  [200, -300],
  [-60, -330],
  [290, -190],
  [-280, -430],
  [90, -450],
  [-120, -540],
  [240, -420],
  [-30, -210],
] as const;

/**
 * The spacing of 80 and 50 has to match the controller's STEP: from (340, -255) place 3 moves to
 * (260, -205), just where place 2 stood. A name stays with its person while the queue moves up,
 * and the tricks read it back as an index into seniors.
 */
const Queue = (): Markup => (
  <node name="playerparent">
    {seniors.map((who, i) => (
      <node name={`${i}`} x={100 + 80 * i} y={-105 - 50 * i} scale={size(i)}>
        <Figure name="who" who={who} move="groove" mood={i % 2 ? 'cheeky' : 'happy'} ahead={i * 0.2} light="day" facing="left" />
        <node name="rect" y={195} width={150} height={390} />
      </node>
    ))}
  </node>
);
/**
 * The mask belongs to the hall and cuts the dancers at 330 by 200; the pane stands outside and
 * after it, so its frame is neither cut nor covered. Dancers 0 to 4 form the upper row, 5 to 9 the
 * lower one, with x from -128 to 128.
 */
const Window = (): Markup => (
  <node x={180} y={196} scale={1.04}>
    <node name="hall" width={330} height={200}>
      <Mask />
      <Sprite picture={art.hall} />
      {seniors.map((who, i) => (
        <Figure
          name={`${i}`}
          who={who}
          move="disco"
          mood="laughing"
          ahead={i * 0.3}
          light="day"
          listens={false}
          x={-128 + (i % 5) * 64}
          y={i < 5 ? -76 : -126}
          scale={0.36}
          active={false}
        />
      ))}
    </node>
    <Sprite picture={art.pane} />
  </node>
);

/**
 * Within street, playerparent and mask have no offset, so the guard, the queue and the things of
 * the tricks share the coordinates that tricks.ts counts on. Steamer and dumplings share a spot at
 * x = 70, where uncover swaps one for the other. Morning comes last, so that it covers the street.
 */
export const scene = (
  <LevelRoot name="77_lv_63">
    <ShowTapOnRect />
    <LevelCtrl />
    <Sprite picture={art.front} y={40} />
    <Sprite picture={art.pavement} y={40} />
    <node name="lights">
      {SPOTS.map(([x, y], i) => (
        <Sprite name={`${i}`} picture={art.lights[i % art.lights.length] ?? null} x={x} y={y} active={false}>
          <ClipPlayer usual="pulse" auto />
        </Sprite>
      ))}
    </node>
    <Sprite name="clock" picture={art.nine} x={-270} y={372} />
    <Window />
    <Sprite picture={art.rule} x={-284} y={10} scale={0.86} />
    <node name="street" y={STREET}>
      <Figure name="people" who={young} watches="clicknode" pose="crossed" x={-120} y={130} scale={0.8} light="day" />
      <Queue />
      <node name="mask">
        <Sprite name="1_Ani" picture={art.balloons} active={false} />
        <Thing name="2_Ani" of="pram" look="empty" scale={2} active={false} light="day" />
        <Sprite name="4_Ani" picture={art.skateboard} active={false} />
        <Sprite name="5_Ani" picture={art.fog} active={false} />
        <Sprite name="8_Ani" picture={art.dumplings} x={-36} y={48} active={false} />
        <node name="9_Ani" active={false}>
          <Sprite picture={art.legs} />
          <Thing of="speakerBox" look="booming" y={50} scale={1.9} light="day" />
        </node>
        <Prop name="6_Ani_fish" of="fish" size={80} x={70} y={40} active={false} />
        <Thing name="cat" of="cat" look="sits" x={-20} y={70} scale={0.8} light="day" active={false} />
      </node>
    </node>
    <Sprite name="queueUp" picture={art.aside} x={110} y={150} active={false} />
    <Thing of="bush" look="flowering" x={-296} y={-650} scale={1.5} light="evening" />
    <node name="props">
      <Thing name="prop_0" of="partyBalloon" look="bunch" light="day" x={-282} y={-176} scale={0.7} />
      <Thing name="prop_1" of="pram" look="empty" light="day" x={-156} y={-228} scale={0.84} />
      <Prop name="prop_2" of="bouquet" size={104} x={-300} y={-352} />
      <Prop name="prop_3" of="skateboard" size={116} x={-20} y={-272} />
      <Sprite name="prop_4" picture={art.ice} x={-170} y={-372} />
      <Prop name="prop_5" of="fishing-pole" size={112} x={-300} y={-496} />
      <Sprite name="prop_6" picture={art.umbrella} x={60} y={-364} />
      <Thing name="prop_8" of="speakerBox" look="booming" light="day" x={-54} y={-440} scale={0.74} />
      <Prop name="prop_9" of="mobile-phone" size={100} x={-176} y={-506} />
      <Sprite name="prop_7" picture={art.dumplings} x={70} y={-576} active={false} />
    </node>
    <node name="clicknode" x={70} y={-560} width={150} height={130}>
      <Thing of="steamer" look="shut" light="day" y={-46}>
        <ClipPlayer usual="tremble" auto />
      </Thing>
    </node>
    <Sprite name="shownode" picture={art.lid} x={160} y={-606} active={false} />
    <Morning />
  </LevelRoot>
);
