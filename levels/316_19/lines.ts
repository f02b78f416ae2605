/*
 * Gives the expert one line for each find. The ten keys also name the finds, their signs and the
 * places that take a clock.
 */
import { script, spokenBy } from 'kits/story/lines';

const expert = spokenBy('teacher');

/** 林老师 corrects herself, find by find. */
export const lines = script('lv316_19_', {
  mural: expert('祭天？这是广场舞！'),
  mask: expert('面具……\n捞饺子的。'),
  pot: expert('镇国之宝，涮羊肉的。'),
  warrior: expert('他不守墓，他在罚站！'),
  beast: expert('上古神兽，名叫旺财。'),
  sceptre: expert('权杖是挠痒痒的？！'),
  seat: expert('对不起！我没看见有人！'),
  tablets: expert('译出来了：红中。'),
  weapon: expert('射程最远：妈妈的鞋。'),
  stele: expert('遗诏上写：禁止乱挖。'),
});
