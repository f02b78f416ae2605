/*
 * Ties each spoken line to its speaker and puts them all through script under one prefix.
 */
import { script, spokenBy } from 'kits/story/lines';

const first = spokenBy('neighbour');
const second = spokenBy('mother');
const third = spokenBy('heroine');
const emperor = spokenBy('father');

/**
 * The digits in item_11 to item_35 are the job numbers. Finds without a remark, such as 12 and 14,
 * have no entry.
 */
export const lines = script('lv316_14_', {
  start_1: first('宫里太闲，我得管点什么！'),
  item_11: first('这嗓门，吵架练了十年！'),
  item_13: first('红灯停！龙也得停！'),
  item_15: first('禁止鸣锣！皇上，说您呢！'),
  end_1: emperor('罚款？朕的钱都归皇后管！'),
  start_2: second('报修三年没人来，我自己来！'),
  item_21: second('我天天迷路，哪条不认识？'),
  item_22: second('从前绣花，现在绣墙！'),
  item_25: second('说好送我的，怎么送给墙了？'),
  end_2: emperor('墙没了？……通风真好。'),
  start_3: third('天天在宫里演，不如上台演！'),
  item_31: third('变脸我都会，变兔子算什么！'),
  item_32: third('哭了十年，手帕管够！'),
  item_35: third('等他赏一年，不如我变一晚！'),
  end_3: emperor('还招人吗？\n朕……\n会盖章。'),
});
