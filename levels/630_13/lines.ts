import { script } from 'kits/story/lines';

export const lines = script(
  '630_13_',
  {
    opening: { by: 'teacher', text: '看看手里，找自己的座位！' },
    koushuiqu: { by: 'guard', text: '我没吃，我在检查馅儿！' },
    jingxiaqu: { by: 'mother', text: '谁踢的球？……我生的。' },
    bisuqu: { by: 'grandpa', text: '开会收钱吗？收我就先走！' },
    xuesuqu: { by: 'boss', text: '我简单说两点，共九十页。' },
    meicunzai: { by: 'zombie', text: '我来了三年，谢谢点名。' },
    xuebaqu: { by: 'granny', text: '老师，这题我会！都会！' },
    fengjingqu: { by: 'heroine', text: '别看黑板，看我这个角度！' },
    jaioliuqu: { by: 'neighbour', text: '我就插一句，从去年说起……' },
    toumingqu: { by: 'charmer', text: '老师看不见我，我没来。' },
    xiuxiqu: { by: 'father', text: '我没睡，我在闭眼反思！' },
    closing: { by: 'teacher', text: '孩子像谁，我今天全明白了。' },
  },
  0,
);
