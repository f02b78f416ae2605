import { script, spokenBy } from 'kits/story/lines';

const doctor = spokenBy('grandpa');

/** How 老钱 explains each fee, by its number. */
export const lines = script('lv306_2_', {
  1: doctor('吸气不要钱，呼气才收。'),
  2: doctor('专家七秒就忘，\n次次算初诊。'),
  3: doctor('一坐三千针，批发价！'),
  4: doctor('真笑也有，得提前预约。'),
  5: doctor('总统套房！猫住了都不走。'),
  6: doctor('祖传秘方：多喝热水。'),
  7: doctor('哦，住院的是老鼠，收错了。'),
  8: doctor('难怪他心跳这么准时。'),
  9: doctor('营养费退您，他自己带了饭。'),
  10: doctor('这杂音，听着像……嘎？'),
});
