/*
 * Keeps the level's texts under short keys, with speaker and clip where there is one. The
 * questions string them into dialogues, the controller says a few directly, and the sounds take
 * their voices from the same table.
 */
import { script, spokenBy } from 'kits/story/lines';

/**
 * Turns '0-1' into the clip lv316_21_0-1. A plain text such as `gasps` has neither clip nor
 * speaker of its own.
 */
const ghost = (clip: string, text: string) => ({ ...spokenBy('ghost')(text), clip: `lv316_21_${clip}` });
const man = (clip: string, text: string) => ({ ...spokenBy('charmer')(text), clip: `lv316_21_${clip}` });

export const lines = script('lv316_21_', {
  job: ghost('0-1', '明天头一回\n上班，\n穿什么好？'),
  boo: ghost('0-2', '别怕！……\n不对，\n快怕我！'),
  dress: ghost('0-3', '裙子呢，哪条更吓人？'),
  blueDress: ghost('1-1', '蓝得像\n半夜三点，\n就它！'),
  gasps: { text: '美……美得吓人！' },
  checkedDress: ghost('1-2', '格子！像我刚穿过纱窗！'),
  stockings: ghost('2-1', '袜子哪双？我先找找脚。'),
  white: ghost('2-2', '没有脚，一点也不磨脚！'),
  black: ghost('2-3', '黑的？关了灯就丢一双。'),
  coat: ghost('3-1', '外套呢？这里只借整套。'),
  blueCoat: ghost('3-2', '好一身夜色！月亮都配齐了。'),
  checkedCoat: ghost('3-3', '全身格子，能在我身上下棋！'),
  mismatch: ghost('3-4', '一半蓝\n一半格？\n鬼都不\n这么穿！'),
  change: ghost('4-1', '要不……我再换一套？'),
  again: ghost('4-2', '还换？我挑了三百年了！'),
  keep: man('4-3', '千万别换，我都站不住了！'),
  sweet: ghost('4-4', '真站不住？你嘴真甜！'),
  work: ghost('5-1', '走廊好黑，陪我去上班？'),
  goes: man('5-2', '去！……你走前面。'),
  behind: ghost('5-3', '巧了，我也想走后面。'),
  refuses: man('5-4', '不去，走廊里有鬼！'),
  afraid: ghost('5-5', '有鬼？那我更不敢去了！'),
  end: man('6', '全吓跑了！……你躲什么？'),
});
