/*
 * Builds the level's node tree under one root: the controller with its music, the two places, a
 * hint button and the ending, which is the last child.
 */
import { FloatButton } from 'art/components/ui/FloatButton';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Bedroom } from './bedroom';
import { LevelCtrl_316_8 as LevelCtrl } from './controller';
import { Saturday } from './ending';
import { Flat } from './flat';

export const scene = (
  <LevelRoot name="316_lv_8" shelf={false}>
    <ShowTapOnRect />
    <LevelCtrl music="lv516_kb" />
    <Flat />
    <Bedroom />
    <FloatButton name="hint" icon="light-bulb" caption="提示" tone="green" d={108} x={286} y={-556} />
    <Saturday />
  </LevelRoot>
);
