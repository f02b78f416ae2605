/*
 * Scripts the six commands. The controller picks them by position, so their order must match DRILL
 * and the buttons.
 */
import { script, spokenBy } from 'kits/story/lines';

const sergeant = spokenBy('boy');

/** The sergeant is eleven months old. */
export const lines = script('lv316_10_', {
  command_1: sergeant('立正！奶瓶贴紧裤缝！'),
  command_2: sergeant('向左转！\n尿布在那边！'),
  command_3: sergeant('蹲下！\n不许比教官高！'),
  command_4: sergeant('稍息！……没让你们睡！'),
  command_5: sergeant('举手！把娃举高高！'),
  command_6: sergeant('齐步走！吵醒娃的站岗！'),
});
