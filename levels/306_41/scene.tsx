/*
 * Puts the whole level together: the controller and the find systems first, then the wide
 * platform, the bar of finds, the counter, the ending and the close-up. The parts meet by name:
 * `zi` links the find systems to the panorama, and `plan` links them to the counter. Inside the
 * panorama the order runs from back to front.
 */
import { Prop } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_41 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Train } from './ending';
import { Crowd, Hung, Others, Reasons, Sign, Weeper } from './platform';

/**
 * City, train, floor, roof and tide are each laid twice, at -360 and one `art.BAY` further.
 */
const BAYS = [0, 1];
/**
 * In the order of the spot numbers, as are the pictures in the bar: the fifth title and the fifth
 * picture are both the alarm clock of `bag_5`. Move one and the other must follow.
 */
const TITLES = ['沙子', '螃蟹', '椰子', '明信片', '闹钟', '三百天', '99条', '海报', '工作证', '星期天'];

/**
 * The train waits at x 1500, which puts its first bay at 1140, past the last commuter at 1050.
 */
export const scene = (
  <LevelRoot name="306_lv_41">
    <LevelCtrl music="lv306_41_13" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} fills="own" />
    <Panorama name="zi" w={1440} isStiff>
      {BAYS.map((i) => (
        <Sprite picture={art.city[i]} x={i * art.BAY - 360} />
      ))}
      <node name="train" x={1500}>
        {BAYS.map((i) => (
          <Sprite picture={art.train} x={i * art.BAY - 360} />
        ))}
      </node>
      {[art.floor, art.roof].map((part) => BAYS.map((i) => <Sprite picture={part} x={i * art.BAY - 360} />))}
      <Crowd />
      <Sign />
      <Hung />
      <Others />
      <Weeper />
      <node name="tide" y={-470}>
        <Sprite name="drifter" picture={art.duck} x={-420} y={-64} />
        {BAYS.map((i) => (
          <Sprite picture={art.tide} x={i * art.BAY - 360} />
        ))}
      </node>
      {/* Whatever is still to be found floats on it. */}
      <Reasons />
    </Panorama>
    <FindBar inRow={5} titles={TITLES}>
      <Sprite picture={art.castle} y={-20} scale={0.55} />
      <Prop of="crab" size={50} isCentred />
      <Prop of="coconut" size={50} isCentred />
      <Sprite picture={art.postcard} scale={0.48} />
      <Prop of="alarm-clock" size={50} isCentred />
      <Prop of="hourglass-not-done" size={50} isCentred />
      <Sprite picture={art.ringing} y={-16} scale={0.55} />
      <Sprite picture={art.posterBoard} scale={0.2} />
      <Sprite picture={art.badgeOnChest} y={16} scale={0.7} />
      <Sprite picture={art.sunday} scale={0.32} />
    </FindBar>
    <CounterPill name="plan" icon="droplet" text="0/10" x={-262} y={-440} />
    <Train />
    <CloseUp name="pass">
      <Sprite picture={art.passLarge} />
    </CloseUp>
  </LevelRoot>
);
