import { script } from 'kits/story/lines';

/** Excuses, by the numbers of their spots. */
export const lines = script('lv77_32_', {
  1: { by: 'neighbour', text: '听说有席，我就坐下了。' },
  2: { by: 'boy', text: '我正长身体呢！' },
  3: { by: 'guard', text: '路过，执勤，吃一口。' },
  4: { by: 'boss', text: '我是来谈生意的！' },
  5: { by: 'charmer', text: '我跟新娘一起长大的！' },
  6: { by: 'teacher', text: '我来做家访。' },
  7: { by: 'zombie', text: '别摘，它自己长的。' },
  8: { by: 'dog', text: '汪。', seconds: 1.2 },
  count: { by: 'grandpa', text: '二十八，\n二十九……\n又多一双筷子！' },
  married: { by: 'granny', text: '五十年了，他头一回请客！' },
});
