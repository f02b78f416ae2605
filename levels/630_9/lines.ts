import { script, spokenBy } from 'kits/story/lines';

const hero = spokenBy('charmer');
const boss = spokenBy('boss');

export const lines = script(
  '630_9_00',
  {
    ceiling: hero('天花板都下来了，我还没下班。'),
    plank: hero('木板老板，都是自己人。'),
    painting: hero('用您的脸挡您，您没意见吧？'),
    floor: hero('公司的底，今天算摸清了。'),
    tape: hero('胶带都粘不住我，别留了！'),
    manq: hero('他替我加班，盒饭也省了。'),
    broom: hero('扫地出门，我自己来！'),
    helmet: hero('下班属于高危动作，戴好！'),
    remote: boss('投影亮了？正好，开个会！'),
    knife: boss('优秀员工还在？奖你加个班！'),
  },
  0,
);
/** Nobody says this aloud. */
export const notes = { small: '就一个小事……', miaow: '喵。', five: '就五分钟！' };
