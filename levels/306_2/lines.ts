/*
 * Gives the doctor one line for each fee, numbered 1 to 10 as in FEES; sounds.ts takes the voices
 * from the same script.
 */
import { script, spokenBy } from 'kits/story/lines';

const doctor = spokenBy('grandpa');

/** How 老钱 explains each fee, by its number. */
export const lines = script('lv306_2_', {
  1: doctor('吸气免费，\n呼气才收。'),
  2: doctor('七秒就忘，\n次次初诊。'),
  3: doctor('一坐千针，\n批发价！'),
  4: doctor('真笑也有，\n得预约。'),
  5: doctor('总统套房！\n猫都不走。'),
  6: doctor('祖传秘方：多喝热水。'),
  7: doctor('收错了，\n老鼠住院。'),
  8: doctor('难怪心跳\n这么准时。'),
  9: doctor('他带饭了？\n退您！'),
  10: doctor('这杂音……嘎？'),
});
