/*
 * Ties every sentence to its speaker and collects them under one prefix. The reactions and trials
 * refer to them by key, and the sounds derive the voices from the same collection.
 */
import { script, spokenBy } from 'kits/story/lines';

const heroine = spokenBy('heroine');
const teacher = spokenBy('teacher');
const boss = spokenBy('boss');

/**
 * The opening alone has a length of its own, added by spreading what `boss` returns.
 */
export const lines = script('516_50_', {
  journey: teacher('请问二位怎么来的？'),
  riding: heroine('骑马，走了三个月。'),
  underground: heroine('地铁，坐过了一站。'),
  heat: teacher('天热，先吹吹风。'),
  thrifty: heroine('二十六度，最省电。'),
  demon: heroine('何方妖风？护驾！'),
  code: heroine('码呢？我扫你。'),
  silver: heroine('拿去，不用找了。'),
  tea: teacher('二位公主，请用茶。'),
  sweet: heroine('怎么不是三分糖？'),
  pearls: heroine('茶里有暗器！'),
  spelling: teacher('请写“喷嚏”两个字。'),
  writes: heroine('这有何难？磨墨！'),
  types: heroine('能用拼音打吗？'),
  mirror: teacher('来，照照这面镜子。'),
  sundial: heroine('这是……祖传的日晷！'),
  hem: teacher('请二位提一下裙边。'),
  wronged: heroine('放肆！本宫回去了！'),
  caught: heroine('再拍一张就走！'),
  success: heroine('别喝！那是父王的夜壶！'),
  failure: boss('真公主，欠我八杯奶茶？'),
  opening: { ...boss('千年古镇，上月开业！诚聘真公主一名！'), seconds: 5 },
  bill: teacher('茶钱，一共三十二。'),
});
