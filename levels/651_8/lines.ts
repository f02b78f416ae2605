/*
 * Ties each spoken text to its speaker and registers the set under the prefix lv651_8_.
 */
import { script } from 'kits/story/lines';

const emperor = { by: 'boy', as: '豆豆' } as const;
const bearer = { by: 'father', as: '大勇' } as const;
const guard = { by: 'guard', as: '老李' } as const;
const girl = { by: 'girl', as: '小满' } as const;

/**
 * Reactions pick their lines by these keys, as won does with lines.feet, so a renamed key must be
 * changed there too. A \n in a text sets its line break by hand.
 */
export const lines = script('lv651_8_', {
  trip: { ...emperor, text: '朕去春游，随便带点东西。' },
  off: { ...emperor, text: '才两千\n四百斤。\n起轿！' },
  limit: { ...guard, text: '前面有桥，\n限重\n九十七斤！' },
  walk: { ...bearer, text: '皇上，要不您下来走走？' },
  arrived: { ...bearer, text: '到桥头了！\n李大人，\n过秤吧。' },
  tooMuch: { ...guard, text: '超了！皇上也得排队坐船。' },
  classmate: { ...girl, text: '妈妈，皇上是我同桌！' },
  feet: { ...girl, text: '妈妈，皇上的轿子长脚了！' },
  bits: { ...emperor, text: '朕什么也没带，就带了点。' },
  full: { ...emperor, text: '又满了，朕心里真踏实！' },
  bath: { ...emperor, text: '浴缸飞了？那朕怎么划船？' },
  toys: { ...emperor, text: '别动零食！\n……那就\n动玩具。' },
  uniform: { ...guard, text: '校服？这桥只让皇上过！' },
});
