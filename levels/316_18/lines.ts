/*
 * Gives grandpa one line for each of the ten places, plus `end`. The place names in things.tsx are
 * derived from these keys, with `end` left out.
 */
import { script, spokenBy } from 'kits/story/lines';

const grandpa = spokenBy('grandpa');

/** 老钱 counts what each of them saves. */
export const lines = script('lv316_18_', {
  stove: grandpa('炉子退休！省煤三百二！'),
  roof: grandpa('雪自己走了，省得我扫！'),
  snowman: grandpa('雪人躺下了，围巾归我！'),
  tree: grandpa('桃子熟了！关门，别让人看见！'),
  cat: grandpa('猫一热，能多出半截！'),
  pig: grandpa('猪都脱了，我再等等。'),
  ice: grandpa('鱼把去年那句话说完了！'),
  cabbages: grandpa('我的大白菜！……花也能炒。'),
  vendor: grandpa('改卖冰棍？我还是不买！'),
  bed: grandpa('我的拖鞋！里面还长了瓜！'),
  end: grandpa('开空调更费电？快，倒回去！'),
});
