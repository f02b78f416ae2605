/*
 * Holds what is said in the level. The reactions pick lines by index, lines[6] for the swing, so a
 * new line belongs at the end.
 */
import { script, spokenBy } from 'kits/story/lines';

const father = spokenBy('father');

/** From his bench 大勇 comments on everything, half asleep. */
export const leveltextdata = script(
  'lv614_00',
  [
    father('我是爸爸，\n不是床垫\n……呼。'),
    father('这窝蛋里，有一颗打呼噜！'),
    father('鸭子\n慢点划，\n船上有客！'),
    father('挂着\n也能睡，\n像我开会。'),
    father('这被子好，还会咩！'),
    father('锅里暖和。谁也别点火！'),
    father('秋千一停\n它就醒，\n推吧！'),
    { by: 'boy', text: '作业被它\n压住了，\n真可惜！' },
    father('花钱\n买了床，\n它睡车里。'),
    father('明早扫地，先看看簸箕！'),
    { text: '嘘，哄十只小猪睡' },
  ],
  0,
);
/**
 * As an index into the script, 10 is its last entry, the one without a speaker.
 */
export const TASK = 10;
