/*
 * Puts the level together as one tree: the controller, the three scenes, then what lies over them
 * and the endings. The tasks look nodes up by path from here.
 */
import { Figure, Place } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { RuleSheet } from 'kits/rules/RuleSheet';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Bay } from './bay';
import { LevelCtrl_327_36 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Dance, Home, Overtime } from './ending';
import { ClockPopup, Pool } from './pool';
import { rules } from './rules';
import { Jukebox, Stage } from './stage';

/**
 * The figure me, the choice buttons and the scan frame stand beside the scenes, not within one,
 * because tasks of different scenes use them.
 */
export const scene = (
  <LevelRoot name="327_lv_36" panel="327_36">
    <LevelCtrl />
    <node>
      <Place />
    </node>
    <Pool />
    <Bay />
    <Stage />
    <Figure name="me" who="charmer" mood="sleepy" x={-284} y={-606} scale={1} light="day" />
    <Sprite name="scanned" picture={art.scanned} active={false}>
      <ClipPlayer usual="popIn" />
    </Sprite>
    <node x={-12}>
      <Choices name="btns" y={-556} of={2} wide={400} />
    </node>
    <RuleSheet pages={rules} tone="mint" />
    <ClockPopup />
    <Jukebox />
    <Home />
    <Dance />
    <Overtime />
  </LevelRoot>
);
