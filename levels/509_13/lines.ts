/*
 * Gathers what is said under one prefix, all of it by the boss but the last line; the sound table
 * derives the voices from the same object.
 */
import { script, spokenBy } from 'kits/story/lines';

const boss = spokenBy('boss');

export const lines = script('lv509_13_', {
  clock: boss('先打卡！迟到按年扣。'),
  crow: boss('乌鸦接电话，嗓门正合适。'),
  pumpkin: boss('南瓜咖啡，一杯扣五块！'),
  stone: boss('石头电脑，从来不死机。'),
  bat: boss('倒挂着不算出勤，坐好！'),
  fence: boss('业绩涨了！尖的都是我的。'),
  tree: boss('这棵树好，光长任务！'),
  crypt: boss('电梯也有！\n只往下，\n将就用。'),
  mouse: boss('鼠标是活的，别双击！'),
  banner: boss('横幅挂上，红包就免了。'),
  opening: boss('叫不醒他？把办公室搬过来！'),
  awake: { by: 'zombie', text: '老板早。先结三百年工资？' },
});
