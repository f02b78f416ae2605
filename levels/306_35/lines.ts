/*
 * Builds the table of spoken lines for the level, each bound to its speaker by one of three
 * helpers. Other files take a line by its key, as `lines.sand`, so speaker and words are settled
 * here alone.
 */
import { script, spokenBy } from 'kits/story/lines';

const seller = spokenBy('charmer');
const zombie = spokenBy('zombie');
const her = spokenBy('heroine');

/**
 * There are 31 lines, and sounds.ts gives its effects the numbers 32 to 35 under this same prefix.
 * Check both files when adding a line.
 */
export const lines = script('lv306_35_', {
  offer: seller('海岛假期九块九，\n还包住！'),
  please: zombie('打扰一下，建议您先看看。'),
  goes: her('九块九？不去才亏！'),
  looks: her('先看看，看又不要钱。'),
  sand: her('九块九，能买几片沙？'),
  photos: her('一座岛，怎么有三个地址？'),
  ticket: her('回程看它心情？它是谁？'),
  bow: her('椰子树还打蝴蝶结？'),
  notice: her('岛要关门？关到哪儿去？'),
  prints: her('谁的脚，比我家餐桌还大？'),
  seller: her('我得再看看，卖票的是谁。'),
  shoesFirst: zombie('您好，麻烦从他的鞋看起。'),
  flippers: zombie('西装配脚蹼，我们公司不许。'),
  badge: zombie('导游在岸上等。等什么呢？'),
  snorkel: zombie('喝汽水，不用这么粗的吸管。'),
  salad: zombie('请问这青菜，是喂谁的？'),
  alarm: zombie('他的闹钟，比岛早一分钟。'),
  lookAtHim: seller('你信他？看看他那样子！'),
  green: seller('脸都绿了，准是心虚！'),
  coffin: seller('谁带棺材出门旅游？'),
  arms: seller('手伸这么长，想拿谁的包？'),
  patch: seller('衣服都破了，能是好人？'),
  slip: seller('兜里还藏纸条！……别看内容！'),
  trustMe: seller('信我！我长得多可靠！'),
  trustHim: zombie('信我吧，我只是长得不像。'),
  ring: zombie('好的。那您把泳圈带上。'),
  soft: her('这沙滩真软，还热乎乎的！'),
  hold: seller('说好包住的！\n……快抱住！'),
  alone: seller('你不去？\n那我自己去享受！'),
  yawns: her('三点了。岛打了个哈欠？'),
  punctual: zombie('岛都准点下班，真羡慕。'),
});
