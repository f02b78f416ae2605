/*
 * Lays out the sofa level as one tree: a wide panorama with the town in it, then the clock, the
 * bar of finds, the counter, a popup and both endings. The parts are tied together by name: the
 * find systems are given "zi" and "plan", which are the panorama and the counter pill, and the
 * popup points at its panel and veil by relative paths. Rename a node and its references must
 * follow.
 */
import { Figure, Prop, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { Popup } from 'art/components/ui/Popup';
import { CounterPill } from 'art/components/ui/pills';
import { Veil } from 'art/components/ui/Veil';
import { ROLE } from 'art/palette';
import { Button, ClipPlayer, clip, Label, Mask, Sprite } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_23 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Returned, Swallowed } from './ending';
import { titles } from './lines';
import { Rubbish, Town } from './town';

/**
 * The picture is three bays wide, and the panorama starts at (WIDTH - 720) / 2, which puts the
 * middle of the picture in the middle of a 720 wide view.
 */
const WIDTH = 3 * art.BAY;
/**
 * Seven bays for a picture of three: two begin before its left edge and two at or past its right
 * one, so the background goes on beyond both ends.
 */
const BAYS = [-2, -1, 0, 1, 2, 3, 4].map((i) => i * art.BAY);
/**
 * Opacity is 0 at both 0 and 9, so the jump from y -120 back to the start of the loop is not seen.
 * The sideways drift is back at 0 by then as well.
 */
const snows = clip({ y: { 9: -120 }, x: { 4.5: 40, 9: 0 }, opacity: { 0: 0, 1: 1, 8: 1, 9: 0 } }, { onTop: true, loops: true });
/** It grows, comes close, and is gone again. */
const looms = clip({ active: { 0: true, 2: false }, scale: { 0: 1.5, 0.5: 1, 1: 2, 1.5: 1.5 } });
/**
 * Unlike the dust, this has no fade: at 14 the walker jumps back to where he began, so keep both
 * ends of his way in mind when changing his place or the 1700.
 */
const passes = clip({ x: { 14: 1700 } }, { onTop: true, loops: true });

/**
 * The bar's eight children stand in the order of the titles, from remote to homework, and the
 * counter starts at "0/8"; a ninth find touches all three. The popup and both endings wait
 * inactive.
 */
export const scene = (
  <LevelRoot name="77_lv_23">
    <LevelCtrl music="lv77_23_town" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} />
    <Panorama name="zi" w={WIDTH} starts={(WIDTH - 720) / 2} isFree>
      <node name="under" x={-360}>
        {BAYS.map((x) => (
          <Sprite picture={art.below} x={x} />
        ))}
        <Sprite name="walker" picture={art.walker} x={-200} y={-98}>
          <ClipPlayer clips={{ passes }} auto />
        </Sprite>
        <Sprite picture={art.leg} x={8} />
        <Sprite picture={art.leg} x={WIDTH - 8} />
        <Town />
        <Rubbish />
        <Sprite name="click" picture={art.hole} x={WIDTH / 2 + 8} y={40} scale={0} />
        <Sprite name="door" picture={art.maw} x={WIDTH / 2} y={0} active={false}>
          <ClipPlayer clips={{ looms }} />
        </Sprite>
        {[0, 1].map((i) => (
          <Sprite picture={art.dust} x={i * 600 - 40} y={40}>
            <ClipPlayer clips={{ snows }} auto />
          </Sprite>
        ))}
      </node>
    </Panorama>
    <Sprite picture={art.tag} x={240} y={412} />
    <Label name="time" text="60s" size={56} color={colour(ROLE.ink)} x={240} y={412}>
      <LevelClock totalTime={60} loses={false} />
    </Label>
    <FindBar name="answer" titles={titles}>
      <Thing of="remote" scale={0.44} y={-26} />
      <Thing of="falseTeeth" look="alone" scale={0.7} y={-28} />
      <Prop of="glasses" size={54} isCentred />
      <Prop of="socks" size={52} isCentred />
      <Prop of="watch" size={52} isCentred />
      <Prop of="key" size={52} isCentred />
      <Prop of="lipstick" size={52} isCentred />
      <Thing of="homework" scale={0.44} y={-26} />
    </FindBar>
    <CounterPill name="plan" text="0/8" x={-262} y={446} />
    <node name="closebtn" active={false} width={720} height={2400}>
      <Popup panel="./peep" veil="./veil" closeButton="./peep" />
      <Veil name="veil" />
      <node name="peep" y={60} width={720} height={2400}>
        <Button press="stays" />
        <Sprite picture={art.outside} />
        <node>
          <Mask by="forms" forms={[art.view]} />
          <Figure who="mother" hold="hot-beverage" mood="happy" x={-90} y={-110} scale={0.9} />
          <Thing name="robot" of="floorRobot" look="busy" x={70} y={-170} />
        </node>
      </node>
    </node>
    <Swallowed />
    <Returned />
  </LevelRoot>
);
