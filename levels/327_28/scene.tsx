/*
 * Assembles the whole level under one root: the controller, the three tasks, what they share, and
 * the two endings. The first task alone is on at the start; the other two and both endings begin
 * inactive. Heroine and answer buttons stand outside the tasks, because more than one task uses
 * them.
 */
import { Figure } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { CloseUp } from 'kits/find/CloseUp';
import { RuleSheet } from 'kits/rules/RuleSheet';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv327_28_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Office, TakenOver } from './ending';
import { rules } from './rules';
import { Hut, Path, Veranda } from './tasks';

/**
 * The clock here and the small one in the first task both begin at 13:59 and are set to 14:00
 * together, so a change to one start time needs the other.
 */
export const scene = (
  <LevelRoot name="327_lv_28">
    <LevelCtrl />
    <Path />
    <Veranda />
    <Hut />
    <Figure name="me" who="heroine" costume="worker" mood="happy" x={-280} y={-606} light="day" />
    <node x={-12}>
      <Choices name="btns" y={-556} of={2} wide={412} size={32} />
    </node>
    <RuleSheet pages={rules} tone="sand" />
    <CloseUp name="news">
      <Sprite picture={art.frontPage} />
    </CloseUp>
    <node name="clock_pop" active={false} width={720} height={2400}>
      <Popup panel="./panel" veil="./veil" />
      <Veil name="veil" />
      <Sprite name="panel" picture={art.clock} scale={3}>
        <Label name="time" text="13:59" size={62} color={0xffd35c} />
      </Sprite>
    </node>
    <Office />
    <TakenOver />
  </LevelRoot>
);
