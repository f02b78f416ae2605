/*
 * Ties what is said to its speaker, under keys by which controller and reactions look it up. The
 * keys melon and cup also name the treats she holds, so they must stay the same in both.
 */
import { script, spokenBy } from 'kits/story/lines';

const she = spokenBy('mother');
const he = spokenBy('father');

export const lines = script(
  'lv630_12_',
  {
    opening: she('十个太阳一起加班，谁批的？'),
    bed: she('刚才这张床，能摊煎饼！'),
    vat: she('鱼说谢谢，差点成汤了！'),
    melon: she('这才叫西瓜，刚才叫热菜！'),
    dog: she('旺财的舌头，总算收回去了！'),
    sun: she('最后一个也下班，天黑喽！'),
    hen: she('好了，母鸡不下熟蛋了！'),
    candle: she('蜡烛站直了，我也快了。'),
    heater: she('大热天谁开暖炉？……他！'),
    cup: she('酸梅汤下肚，我又是仙女了！'),
    guest: { by: 'boss', text: '太阳我敢追，它我不敢！' },
    notes: she('他的“明天一定”，全扔了！'),
    ready: he('我想通了，今天就射太阳！'),
    late: she('天都黑了，你射月亮去？'),
    warning: he('媳妇，天庭来查暑气了！'),
    verdict: { by: 'guard', text: '杂物闲人\n没清完，\n太阳退回！' },
  },
  0,
);
