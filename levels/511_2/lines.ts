import { script, spokenBy } from 'kits/story/lines';

const grandpa = spokenBy('grandpa');

/** What each of the eight has to say about his way, in the order of the things. */
export const LevelDataLabel = script('lv511_2_', [
  grandpa('腿长三米，省下一块。'),
  grandpa('我没坐船，我算空运。'),
  grandpa('鱼没提钱，我也没提。'),
  grandpa('这一蹦，公园收三十呢！'),
  grandpa('水底下，没人查票。'),
  grandpa('鸡翅没白吃，真能飞！'),
  grandpa('可乐三块……亏了两块！'),
  grandpa('太快了，胡子还在路上。'),
]);
export const opening = { ...grandpa('船票一人一块？我们各想各的办法！'), clip: 'lv511_2_start' };
