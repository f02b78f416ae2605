import { script } from 'kits/story/lines';

/** By the number of the place; the last two open the level. */
export const lines = script(
  'lv516_28_',
  {
    1: { by: 'granny', text: '难怪水下不去，银河堵着呢！' },
    2: { by: 'granny', text: '北斗当勺，剩下的当葱花。' },
    3: { by: 'boy', text: '全是星星？\n我的鸡腿呢？' },
    4: { by: 'granny', text: '芝麻涨价了，先撒点星星。' },
    5: { by: 'grandpa', text: '灯泡三块五，星星不要钱！' },
    6: { by: 'granny', text: '我这个头，烫的满天星！' },
    7: { by: 'grandpa', text: '要几颗？\n亲孙子，九五折！' },
    8: { by: 'grandpa', text: '租给牛郎织女了，一年一付！' },
    9: { by: 'grandpa', text: '那是定期，天亮才能取！' },
    10: { by: 'grandpa', text: '半夜上厕所，脚自己认路！' },
    11: { by: 'grandpa', text: '星星？没见过，我家灯泡好！' },
    12: { by: 'boy', text: '天上的星星，\n全藏在他家里！' },
  },
  1,
);
