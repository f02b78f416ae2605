import { script } from 'kits/story/lines';

/** What the musicians say with their mouths full, by the numbers of their spots. */
export const lines = script('lv77_24_', {
  1: { by: 'guard', text: '场内禁止饮食！……嗝。' },
  2: { by: 'zombie', text: '谱上写三角，没写铁。' },
  3: { by: 'woman', text: '牛角包，怎么不算号角？' },
  4: { by: 'man', text: '曲子再长，号就化了！' },
  5: { by: 'mother', text: '弹一根，吃一根，不浪费。' },
  6: { by: 'granny', text: '白键年糕，黑键海苔！' },
  7: { by: 'boy', text: '咚咚咚……熟了！' },
  8: { by: 'teacher', text: '安静！我才吹到第三颗。' },
  9: { by: 'grandpa', text: '掉下来的芝麻，我都接着！' },
  10: { by: 'father', text: '拉一下掉一片，真下饭！' },
});
