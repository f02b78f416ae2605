/*
 * Puts the level together as one tree of named nodes, and the names are what the controller works
 * with: it finds tokens, clock, counter, director and trunk by them. The panorama is 2160 wide,
 * three compartments of 720, and starts at the middle one. Elephant, tokens, figure, pills and
 * buttons stand outside it.
 */
import { Figure, Prop } from 'art/components';
import { CountdownPill, CounterPill } from 'art/components/ui/pills';
import { RoundButton } from 'art/components/ui/RoundButton';
import { Shape } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { TokenStack } from 'kits/drag/TokenStack';
import { Panorama } from 'kits/find/Panorama';
import { Views } from 'kits/find/Views';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Carriage } from './carriage';
import { Level_77_46 as LevelCtrl } from './controller';
import { Elephant } from './elephant';
import { Report } from './ending';
import { Places } from './places';
import { ANIMALS, type Animal } from './roles';
import { Trunk } from './Trunk';
import { topHat, trunkColours } from './train';

/**
 * The clock's 120 has to equal TIME in the controller, which tells the first four seconds from it.
 * The eight tokens stand 76 apart, from x -268 to 264. Trunk reaches the elephant's own sprite
 * through "../skin", so it must stay a child of a node inside Elephant.
 */
export const scene = (
  <LevelRoot name="77_lv_46" shelf={false}>
    <LevelCtrl music="lv77_46_bg" />
    <Panorama w={2160} starts={720}>
      <Views left="leftbtn" right="rightbtn" />
      <Carriage />
      <Places />
    </Panorama>
    <Elephant x={-12} y={-236}>
      <node name="trunk" x={294} y={-112}>
        <Trunk skin="../skin" shape="./shape" shine="./shine" />
        <Shape name="shape" kind="polygon" color={trunkColours[0]} active={false} />
        <Shape name="shine" kind="polygon" color={trunkColours[1]} active={false} />
      </node>
    </Elephant>
    <node name="money" x={-12} y={-238}>
      <TokenStack spends="touched" hits="on" />
      {(Object.keys(ANIMALS) as Animal[]).map((who, i) => (
        <Prop name={who} of={who} size={84} x={-268 + i * 76} />
      ))}
    </node>
    <Figure name="director" who="charmer" look={{ sewn: [topHat] }} mood="scared" pose="hush" x={50} y={-634} scale={0.84} />
    <CounterPill name="plan" icon="magnifying-glass-tilted-left" text="0/8" x={-90} y={464} />
    <CountdownPill name="time" text="120s" w={170} x={220} y={464}>
      <LevelClock totalTime={120} />
    </CountdownPill>
    <RoundButton name="leftbtn" icon="back" x={-312} y={-100} />
    <RoundButton name="rightbtn" icon="next" x={312} y={-100} />
    <Report />
  </LevelRoot>
);
