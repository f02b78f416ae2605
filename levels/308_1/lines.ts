/*
 * Holds what is said and noted in the level, apart from how it is staged. Two scripts share one
 * prefix and one run of numbers, and `NOTES` holds plain texts without a speaker. The sound table
 * turns both scripts into voices, while the story code picks single lines by key.
 */
import { script, spokenBy } from 'kits/story/lines';

const mother = spokenBy('mother');
/**
 * The ghost and the boy have one line each, so those are written out in full instead of getting a
 * helper like this.
 */
const lady = spokenBy('heroine');

/** The flame has the next number. */
export const lines = script('lv308_1_', {
  half: mother('我的单子！另一半呢？'),
  clue: mother('这电梯，比孩子听话。'),
  dead: mother('电梯都下班了，就我没有。'),
  three: lady('来嘛！孩子有他爸呢！'),
  altar: mother('灶王爷，明天您做饭吧。'),
  poem: mother('卖床的，还写诗？'),
  diary: mother('一圈打到六月？我可没空！'),
  tenth: mother('又是十楼……要不再躺会儿？'),
  ghost: { by: 'ghost', text: '有灯我就敢来！这边绕远！' },
  broken: mother('坏了？家里也都是我修。'),
});

/**
 * The first script has ten lines and the flame's sound is number 11, so this one starts at 12. An
 * eleventh line up there would run into the flame.
 */
export const more = script(
  'lv308_1_',
  {
    wakes: mother('就试躺一分钟，天怎么黑了？'),
    again: mother('呼……不行，家里还没做饭！'),
    puffs: mother('气都没了，跟我一样。'),
    lamps: mother('两百盏灯，没一个插头！'),
    dummy: mother('你刚才穿的是西装吧？'),
    knees: mother('这椅子，还给我让道？'),
    shoes: mother('全是左脚，难怪没卖掉。'),
    books: mother('《一分钟入睡》？真管用。'),
    burp: mother('谁……谁打的嗝？'),
    fixed: mother('修好了！这回别想让我做饭。'),
    noList: mother('按几楼？我的单子还没找齐！'),
    mixed: mother('乱了乱了，单子从头来！'),
    early: mother('事没办完，它不让我回家！'),
    bought: mother('豆豆的鞋，买大一号。'),
    slurps: mother('这碗面，没人跟我抢！'),
    wok: mother('锅有了，谁炒再说。'),
    second: mother('再来一碗，谁也别告诉！'),
    minute: mother('就躺一分钟……起！'),
    stays: mother('不打！我还得做早饭！'),
    pouts: lady('那……打半圈？'),
    detour: mother('真绕远了！小鬼没骗我。'),
    socks: { by: 'boy', text: '妈！袜子在哪？' },
    elsewhere: mother('坏的是十楼的面板，上那儿修！'),
  },
  12,
);

/** Said by the narrator, word for word what is the matter. */
export const NOTES = {
  lighter: '火机，可以点燃什么东西',
  candle: '点着了！可照不远，得找盏灯',
  lamp: '灯？ 熄灭了',
  lit: '点亮了的灯，能帮我看到些什么',
  half: '被撕碎的纸条，需要找到另一半',
  otherHalf: '被撕碎的纸条，需要找到另一半',
  full: '道具栏已满',
  broken: '面板坏掉了，需要工具修理',
  dead: '电梯没有反应',
} as const;
