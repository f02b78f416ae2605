/*
 * Lays out the level as one tree, whose node names the controller, the reactions and the tests use
 * to find things. The controller gets target and meinv by name, fills a slot under target for each
 * piece, and lowers meinv by the same piece without its knot. What sits inside meinv, her figure
 * and rect alike, goes down with her.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, Layout, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv624_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { KNOT } from './ropes';
import { Awake, Dragon, People } from './things';

/**
 * Height of her window sill. The tower is drawn with its sill 720 above its foot, so the foot
 * lands at 390 - 720 = -330.
 */
const SILL = 390;
const WINDOW = -75;

/**
 * The slots must number as many as SEGMENTS in the controller, which takes them by index. All
 * seven lengths make 675, and six overlaps of KNOT leave 525, the height of target.
 */
export const scene = (
  <LevelRoot name="lv_624" panel="624" shelf={false}>
    <LevelCtrl music="lv316_bg_6" target="target" meinv="meinv" />
    <Nature land="forest" light="day" bare />
    <Dragon />
    <Sprite picture={art.tower} y={SILL - 720} />
    <Thing name="lift" of="lift" x={76} y={-326} scale={0.66} />
    <Sprite name="beam" picture={art.beam} x={76} y={-326} active={false} />
    <Figure
      name="neighbour"
      who="neighbour"
      costume="pyjamas"
      look={{ extras: ['curlers'] }}
      pose="carry"
      mood="happy"
      x={84}
      y={-428}
      scale={0.75}
      active={false}
    >
      <Thing of="watermelon" y={106} scale={0.95} />
    </Figure>
    <node name="ivy" x={76} y={-330}>
      <Sprite name="leaves" picture={art.ivy} scaleX={1.16} />
      <Sprite name="up" picture={art.up} x={30} y={150}>
        <ClipPlayer usual="flicker" auto />
      </Sprite>
    </node>
    <node name="target" x={WINDOW} y={SILL + 12} anchorY={1} height={525} width={80}>
      <Layout kind="column" spacing={-KNOT} />
      {Array.from({ length: 7 }, (_, i) => (
        <node name={`step_${i + 1}`} anchorY={1} active={false}>
          <Sprite name="piece" kind="filled" fillFrom="bottom" fillStart={1} fillRange={0} />
        </node>
      ))}
    </node>
    {/* Hung out of the window or tied to the last piece, it is hers too. */}
    <node name="way" x={WINDOW} y={SILL + 160} anchorY={1} width={130} height={640} />
    <People />
    <node name="meinv" x={WINDOW} y={SILL}>
      <ClipPlayer usual="sway" auto />
      <Figure name="she" who="heroine" costume="palace" look={{ hair: 'pixie', hat: 'crown' }} mood="shocked" pose="hang" y={-322} scale={0.75}>
        <Prop name="mirror" of="mirror" size={60} isCentred>
          <Worn on="thingR" />
        </Prop>
      </Figure>
      <node name="rect" y={-130} width={150} height={350} />
    </node>
    <node name="poster" y={2} width={600} height={880} />
    <Awake />
  </LevelRoot>
);
