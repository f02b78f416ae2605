/*
 * Collects what granny says, under short keys from which the reactions take their lines. Both
 * groups share one prefix, and a key used in both would keep just the later line.
 */
import { script, spokenBy } from 'kits/story/lines';

const granny = spokenBy('granny');

export const lines = {
  ...script('lv516_42_', {
    lid: granny('锅盖借老天爷，\n记得还！'),
    pancake: granny('大饼糊上！饿了还能啃天。'),
    quilt: granny('盖厚点，\n天也怕着凉。'),
    ladder: granny('我叫你回去，\n没叫你下来！'),
    stones: granny('五彩石？原来压着酸菜呢！'),
    wool: granny('这朵云\n是纯羊毛的！'),
    sheep: granny('借你毛衣一件，\n开春还你。'),
  }),
  ...script(
    'lv516_42_',
    {
      supper: granny('不漏了！生火，\n下羊……\n下白菜！'),
      needle: granny('补天\n跟补袜子，\n一个针法！'),
      leaks: granny('楼上的！你家洗澡水漏了！'),
      wet: granny('还下着雨呢，\n点不着！'),
    },
    9,
  ),
};
