/*
 * Holds the mother's fourteen spoken lines. The reactions pick them by position, so a new line
 * belongs at the end; put in between, it would shift the numbers used there and THIRSTY.
 */
import { script, spokenBy } from 'kits/story/lines';

const mother = spokenBy('mother');

export const leveldialogData = script(
  'lv623_',
  [
    mother('门窗墙地都封好，备好水，睡觉！'),
    mother('整个蛋糕，不用切四份！'),
    mother('家庭群，明早再见。'),
    mother('五个枕头，全归我！'),
    mother('脚底下没积木，真踏实！'),
    mother('新睡衣，没粘过饭粒的！'),
    mother('豆豆，妈妈不在家！'),
    mother('满墙的小鸡，晚安了。'),
    mother('旺财，挖地道也没用！'),
    mother('水有了，半夜不求人！'),
    mother('小满，勺子明天还我！'),
    mother('原来电视里还有大人！'),
    mother('大勇，气球哪儿买的？'),
    mother('妈——！我渴了！'),
  ],
  0,
);
export const PLAN = 0;
export const THIRSTY = 13;
