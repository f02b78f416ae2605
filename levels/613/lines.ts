/*
 * Gathers what is said in level 613 under keys by which the places in the house pick their line.
 * `by` names the speaker, the narrator standing in for cat, stove, mouse and leak; `task` has no
 * speaker.
 */
import { script } from 'kits/story/lines';

export const lines = script(
  'lv613_00',
  {
    opening: { by: 'boy', text: '十张作业！\n写要三小时，\n丢要三分钟！' },
    mother: { by: 'mother', text: '垫锅刚刚好……咦，谁的作业？' },
    boy: { by: 'boy', text: '有点咸，是昨天的眼泪。' },
    foot: { by: 'boy', text: '走着走着，\n作业就\n磨没了！' },
    cat: { by: 'narrator', text: '咪咪看了一眼，\n埋了。' },
    stove: { by: 'narrator', text: '火苗说：这题我会！' },
    father: { by: 'father', text: '救命纸！\n……带格子\n也行！' },
    worker: { by: 'guard', text: '这题不难，一擦就清楚！' },
    mouse: { by: 'narrator', text: '老鼠写完了，还检查了两遍。' },
    leak: { by: 'narrator', text: '不漏水了，\n改漏墨水了。' },
    portrait: { by: 'grandpa', text: '我是画，别问我应用题。' },
    task: { text: '一张都别留到明天！' },
    dog: { by: 'dog', text: '汪！', seconds: 1.2 },
  },
  0,
);
