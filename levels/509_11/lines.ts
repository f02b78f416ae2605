/*
 * Holds what grandpa says at each place, by key. The reactions take their speeches from here, and
 * the sounds derive the voices from the same table.
 */
import { script, spokenBy } from 'kits/story/lines';

const god = spokenBy('grandpa');

export const lines = script('lv509_11_', {
  wall: god('背景一换，我住天宫了！'),
  burner: god('手机插香炉里，一点不抖！'),
  god: god('打扮一下，八百岁像七百！'),
  offerings: god('供果是蜡的，别舔屏幕！'),
  sign: god('招牌一亮，飞蛾先来捧场。'),
  cupboard: god('柜子擦亮了，里面谁在敲？'),
  /** The guardian dances, and says nothing. */
  guard: { text: '' },
  light: god('神光来了！……四节电池。'),
  wife: god('老伴当房管，连我都敢踢！'),
  gourd: god('葫芦话筒，自带回声……声。'),
  tooEarly: god('穿背心发神光？先换衣服！'),
  opening: god('五百年没人来，我开直播！'),
});
