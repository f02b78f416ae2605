/*
 * Lists who says what in the level. Apart from `opening` and `closing`, each key is also a
 * parent's key, by which the controller finds the line of whoever has just been seated.
 */
import { script } from 'kits/story/lines';

export const lines = script(
  '630_13_',
  {
    opening: { by: 'teacher', text: '看看手里，找自己的座位！' },
    koushuiqu: { by: 'guard', text: '我在检查馅儿！' },
    jingxiaqu: { by: 'mother', text: '谁踢的？我生的。' },
    bisuqu: { by: 'grandpa', text: '收钱？那我先走！' },
    xuesuqu: { by: 'boss', text: '就两点，九十页。' },
    meicunzai: { by: 'zombie', text: '三年才点我名！' },
    xuebaqu: { by: 'granny', text: '这题我会！都会！' },
    fengjingqu: { by: 'heroine', text: '别看黑板，看我！' },
    jaioliuqu: { by: 'neighbour', text: '一句话，说两年！' },
    toumingqu: { by: 'charmer', text: '看不见，我没来。' },
    xiuxiqu: { by: 'father', text: '我在闭眼反思！' },
    closing: { by: 'teacher', text: '孩子像谁，我今天全明白了。' },
  },
  0,
);
