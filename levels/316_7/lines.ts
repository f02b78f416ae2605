/*
 * Holds what is said in the level, each line of dialogue tied to its speaker. The prologue is a
 * bare list instead, since the controller tells it with no speaker.
 */
import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');
const father = spokenBy('father');
const monster = spokenBy('monster');

/** What everybody knows, written into the dark. */
export const prologue = ['女儿从小怕床底的妖怪。', '这三天，她忽然不怕了。', '夜里哭的，换成了床底下。'] as const;

/**
 * The number in an item's name is that of its clue.
 */
export const lines = script(
  'lv316_7_',
  {
    start_1: girl('爸爸晚安！床底下没有人！'),
    start_2: father('我还什么都没问呢……'),
    item_1: girl('招聘妖怪？那是……作文题！'),
    item_2: girl('十二杯？我一个人渴的！'),
    item_3: girl('口红是枕头吃掉的！'),
    item_4: girl('那是我备用的辫子！它怕冷！'),
    item_5: girl('床在哭？它今天心情不好！'),
    item_6: monster('第四十杯了，全是空气！'),
    item_7: monster('一身毛，她编了八十根辫子！'),
    item_8: monster('考怎么吓人，我得了零分！'),
    item_9: monster('打针要排队，我是九号！'),
    item_10: monster('最吓人的是，她十点关灯！'),
    end: father('它妈妈问：明天能早点送来吗？'),
  },
  3,
);
