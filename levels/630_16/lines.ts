/*
 * Gathers what is said in the level: script takes the spoken lines together with the stem
 * lv630_16_, while wish and report are added beside them as ready-made objects.
 */
import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');
const teacher = spokenBy('teacher');

export const lines = {
  ...script('lv630_16_', {
    birdFeed: girl('班长，你什么都没看见。'),
    meat: girl('火腿堵嘴，谢谢配合。'),
    cake: girl('蛋糕归你，名字别记我。'),
    pilers: girl('爸？你出差就出到这儿？'),
    lighter: girl('老师，校长来听课了！'),
    knife: girl('作业太长，我先交一半。'),
    charm: teacher('这道符少一笔，罚抄百遍！'),
    win: teacher('别跑！你们作业忘带了！'),
    caught: teacher('谁动了？全班再加一张！'),
  }),
  wish: { clip: '', text: '趁她写字，快溜！', form: 'thought' as const, seconds: 4 },
  report: { clip: '', text: '报告老师！' },
};
