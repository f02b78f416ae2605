/*
 * The level's spoken lines in three scripts: what the girl says of things grown older, of things
 * grown younger, and what is said besides. future and past share the same twelve names, so one
 * name finds its line for either sweet.
 */
import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');

/** What 小满 says of the two sweets, by what they were given to. */
export const future = script('lv509_8_', {
  girl: girl('我长大了！全体洗手吃饭！'),
  mother: girl('妈妈老了，还说\n“等一下”。'),
  father: girl('爸爸胡子拖地，还在开会！'),
  goose: girl('大鹅当老师了，更爱管人！'),
  fence: girl('栅栏自己刷漆，还挑颜色！'),
  field: girl('花呢？怎么全是停车位！'),
  house: girl('房子自己炒菜，胳膊真长！'),
  bicycle: girl('车长翅膀了，上坡不用蹬！'),
  river: girl('河里漂的全是快递！'),
  mountain: girl('大山变滑梯，上山坐电梯！'),
  road: girl('路自己会走，站着就到家！'),
  chairs: girl('椅子自己排队，比我们班乖！'),
});
/**
 * The twelve lines of future come first, so the count goes on at 13, and twelve more here bring
 * special to 25.
 */
export const past = script(
  'lv509_8_',
  {
    girl: girl('咿呀！……那谁洗碗？'),
    mother: girl('妈妈，你辫子比我还长！'),
    father: girl('爸爸，原来你会放风筝！'),
    goose: girl('小鹅乖，你以后可凶了。'),
    fence: girl('栅栏变树苗，鹅跑光了！'),
    field: girl('满地是花，随便打滚！'),
    house: girl('房子就三块砖？睡哪儿！'),
    bicycle: girl('变成木马了，骑不到学校！'),
    river: girl('有鱼！还有妈妈丢的鞋！'),
    mountain: girl('是火山！烤红薯倒是快。'),
    road: girl('路没了，恐龙刚走过去！'),
    chairs: girl('桌子变大树，碗挂树上了！'),
  },
  13,
);
export const special = script(
  'lv509_8_',
  {
    swap: { by: 'granny', text: '吃错糖啦！来，换你一颗。' },
    office: { by: 'mother', text: '喂，钱总？我马上到公司！' },
    wish: girl('妈妈总没空，我想跟她玩！'),
  },
  25,
);
