/*
 * Binds each sentence to whoever says it and hands them all to script under one prefix; sounds.ts
 * takes its voices from the result.
 */
import { script, spokenBy } from 'kits/story/lines';

const granny = spokenBy('granny');
/**
 * The scene names the heroine's figure young as well.
 */
const young = spokenBy('heroine');

export const lines = script('lv516_32_', {
  late: granny('我的滑板！音乐节要迟到了！'),
  hot: young('我的泡脚桶！水还热着呢！'),
  tub: young('四十二度，正好起航。'),
  board: granny('让一让！我没装刹车！'),
  phones: granny('低音不够，地板还没抖！'),
  cup: young('枸杞放九颗？太疯狂了！'),
  rocket: granny('刹车没有，火箭倒有！'),
  bird: young('小声点，它八点就睡了。'),
  yarn: young('织完这条秋裤，就去疯！'),
  game: granny('别说话，全队都等我呢！'),
  coat: young('这空调，专吹年轻人。'),
  guitar: granny('我不是去听的，我压轴！'),
  tooOld: granny('养生？等我老了再说！'),
  tooYoung: young('蹦迪？我九点就睡！'),
  sleepless: young('东西不齐，今晚睡不着！'),
  awake: granny('巧了，我本来就不睡！'),
  join: granny('丫头，来给我伴奏？'),
  drum: young('行，泡脚桶当鼓！'),
});
