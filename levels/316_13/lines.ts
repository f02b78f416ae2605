import { script } from 'kits/story/lines';

/** His luggage is between him and his words, so they bear his name. */
const boss = (text: string) => ({ by: 'boss', as: '钱总', text }) as const;

/** What 钱总 says of each thing that leaves him. */
export const lines = script('lv316_13_', {
  1: boss('珠宝是假的，心疼是真的！'),
  2: boss('那是枕头！钱多睡得香！'),
  3: boss('一路平安，\n你把平安扔了？'),
  4: boss('它有票！比我的座位还好！'),
  5: boss('别看！那是……公司的旗！'),
  6: boss('才快两公里？帽子还我！'),
  7: boss('带三天衣服，\n一小时一套！'),
  8: boss('天上没钉子，\n这个扔得对！'),
  9: boss('别扔，里面装的全是箱子！'),
  10: boss('哑铃我天天用！\n……晾袜子。'),
});
