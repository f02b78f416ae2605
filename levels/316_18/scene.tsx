/*
 * Builds the yard as one tree, in which later nodes are drawn over earlier ones. The clocks stand
 * between the back and the front of the basket and so seem to lie in it. Their `onto` names must
 * match the places in things.tsx, where `wall` and `oldMan`, which refuse them, are named too.
 */
import { Nature, Thing } from 'art/components';
import { Particles, Sprite } from 'engine';
import { Clocks } from 'kits/clock/Clocks';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_18 as LevelCtrl } from './controller';
import * as art from './drawings';
import { NextWinter } from './ending';
import { Back, Front, Middle, OldMan } from './things';

/**
 * An angle of 268 is two degrees off straight down, so the flakes drift slightly as they fall.
 */
const snow = {
  picture: art.flake,
  streams: true,
  amount: 9,
  life: [9, 12],
  speed: [80, 130],
  angle: 268,
  spread: 9,
  area: [420, 60],
  size: [7, 15],
} as const;

export const scene = (
  <LevelRoot name="316_lv_18">
    <LevelCtrl />
    <Nature name="yard" land="snow" light="day" y={190} bare />
    <node name="meadow" opacity={0}>
      <Nature land="farm" light="day" y={190} bare />
    </node>
    <Back />
    <OldMan />
    <Middle />
    <Sprite picture={art.basketBack} y={-196} scaleX={0.9} />
    <Clocks y={-212} onto={['stove', 'roof', 'snowman', 'tree', 'cat', 'pig', 'ice', 'cabbages', 'vendor', 'bed']} refusedBy={['oldMan', 'wall']} />
    <Sprite picture={art.basket} y={-196} scaleX={0.9} />
    <Front />
    <Thing of="fence" x={-266} y={-624} scale={1.3} />
    <Thing of="fence" x={44} y={-624} scale={1.3} />
    <node name="snowfall" y={760}>
      <Particles of={snow} />
    </node>
    <Sprite name="cicada" picture={art.cicada} x={262} y={236} scale={1.5} active={false} />
    <Sprite name="lostFlake" picture={art.lostFlake} x={226} y={560} active={false} />
    <NextWinter />
  </LevelRoot>
);
