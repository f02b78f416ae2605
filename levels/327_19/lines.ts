/*
 * Holds the level's spoken lines under short keys; payments quotes them by key, and sounds
 * registers them together through `voicesOf`.
 */
import type { Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

/**
 * Adds the level's prefix to the clip, so '000_1' becomes '327_19_000_1' and entries need just the
 * tail.
 */
const line = (clip: string, by: SpeakerName, text: string): Line => ({ clip: `327_19_${clip}`, by, text });

export const lines = {
  opening: line('000', 'grandpa', '两个贝壳，我数了一冬天。'),
  generous: line('000_1', 'parrot', '老板大气！再来一个就开张。'),
  bank: line('000_2', 'parrot', '鼠记钱庄，开门大吉！'),
  spent: line('000_3', 'grandpa', '花光了？那我冬天数什么？'),
  pink: line('001', 'grandpa', '洗完才知道，我不是灰的！'),
  perm: line('002', 'granny', '鱼刺烫的头，香不香？'),
  massage: line('003', 'grandpa', '八只钳子按摩，只收一份钱！'),
  wheel: line('004', 'grandpa', '发明了轮子！当门正好。'),
  window: line('005', 'granny', '开窗看海！猛犸，你让一让。'),
  leopard: line('006', 'grandpa', '豹纹墙！豹子来了都找不着家。'),
  hotpot: line('007', 'granny', '火锅有了，就差发明筷子。'),
  chase: line('008', 'grandpa', '追了三百集，牛还没追上。'),
  shades: line('009', 'granny', '石头墨镜，防晒，也防看见。'),
  mahjong: line('010', 'granny', '三缺一！去隔壁洞里喊人。'),
};
