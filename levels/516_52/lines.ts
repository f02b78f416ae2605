/*
 * Collects what is said in the level, by key; sounds.ts makes voices of it.
 */
import { script, spokenBy } from 'kits/story/lines';

const boss = spokenBy('boss');

/**
 * Both scripts share one prefix and are spread into one object, so a key may occur only once.
 */
export const lines = {
  ...script('lv516_52_', {
    quick: boss('快拍，我的脸按秒收费。'),
    wind: boss('嗯？\n这山水画……\n有风？'),
    meeting: boss('我没笑，\n是脸在开会。'),
  }),
  ...script(
    'lv516_52_',
    {
      cough: boss('噗！咳咳，这是咳嗽！'),
      bonus: boss('通通扣……\n哈哈……\n扣奖金！'),
      raise: boss('停！涨工资！\n涨百分之……\n哈！'),
      pays: boss('我请！我请！全公司！'),
      rule: boss('合影不许笑！谁笑谁请客！'),
      taped: { by: 'neighbour', text: '老板，这话我录音了啊。' },
      never: boss('录！我三十年\n没笑过！'),
    },
    5,
  ),
};
