import { script, spokenBy } from 'kits/story/lines';

const [father, mother, baby, boy] = [spokenBy('father'), spokenBy('mother'), spokenBy('baby'), spokenBy('boy')];

/** One for each clue, in the order of their numbers. */
export const lines = script(
  '77_62_',
  [
    father('勺子自己会爬？谁牵的线？'),
    baby('爸爸的车，漏的是蜂蜜。'),
    baby('喝奶还得看妈妈的广告？'),
    mother('枕头里有人喊了三千遍爸爸！'),
    father('七天都教叫妈妈？\n不放假？'),
    boy('作业写好了！错得也很像我！'),
    mother('面包上\n怎么烤出\n你爸来了？'),
    boy('五个鸡腿？妈，你想问啥？'),
    boy('旺财！\n一根香肠\n你就投了？'),
    boy('爸，你不是出差了吗？'),
    boy('砸出来一天不写作业！'),
    boy('台下坐的，全是我的洗澡鸭！'),
    mother('说好洗碗加分，你加了几个？'),
    father('拍左脸！\n左脸更像好爸爸！'),
    father('还没颁奖，怎么先刻了妈妈？'),
  ],
  0,
);

/** What a shadow thinks of the wrong face, by its number. */
export const refusals = script(
  '77_62_wrong_',
  [
    father('我哪有这么好看！'),
    mother('看清楚，我有腰！'),
    baby('哇！人家才一岁！'),
    mother('饭都做好了，还认错？'),
    boy('我还没醒，别换人！'),
    father('领结是我租的，不借！'),
    mother('旗袍就一件，没你的份！'),
  ],
  1,
);
