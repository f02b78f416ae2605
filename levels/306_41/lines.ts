import { script, spokenBy } from 'kits/story/lines';

const father = spokenBy('father');

/** What he says of each reason, by the number of its spot. */
export const lines = {
  ...script('lv306_41_', { opening: { by: 'neighbour', text: '哭成这样，家里出什么大事了？' } }),
  ...script(
    'lv306_41_',
    {
      1: father('沙滩跟我回来了，假期没有。'),
      2: father('连它都得上班了！'),
      3: father('昨天装椰汁，今天装咖啡。'),
      4: father('我提醒过自己，我没听！'),
      5: father('它歇了七天，嗓门更大了。'),
      6: father('你让它停下来\n干吗！'),
      7: father('全是一句话：收到请回复。'),
      8: father('这人我认识，他笑得多傻。'),
      9: father('零天？\n四舍五入也是零！'),
      10: father('只要不撕，就还是星期天！'),
    },
    3,
  ),
};
