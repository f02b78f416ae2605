/*
 * Holds what the two speakers say, in two scripts: one keyed by moments of the story, the other by
 * the numbers 1 to 10. Both go to voicesOf in sounds.ts, so a line added here reaches the sounds
 * from there.
 */
import { script, spokenBy } from 'kits/story/lines';

const visitor = spokenBy('heroine');
const owner = spokenBy('father');

export const lines = script('lv306_5_says', {
  opening: visitor('零下四十度？我怎么一身汗？'),
  sweat: owner('冻的！那叫冷汗！'),
  closing: owner('各位，南极提前下班！'),
  tickets: owner('化了？……那改卖泳票！'),
});

/** What is said of each fake, by its number. */
export const excuses = script('lv306_5_excuse', {
  1: owner('出汗？它刚下夜班！'),
  2: visitor('雪人是猪肉大葱馅的？'),
  3: owner('冰山也得喘口气嘛！'),
  4: owner('外冷内热，跟我一样！'),
  5: owner('鱼说冷，\n我给加点辣！'),
  6: owner('北极熊？\n走错极了！'),
  7: visitor('极光还得晾干？'),
  8: owner('雪是甜的，环境好！'),
  9: visitor('负号\n爬走了！'),
  10: owner('没骗人！\n叫南极路！'),
});
