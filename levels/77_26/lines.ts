import { script } from 'kits/story/lines';

/** Ten guests explain why they stand among the vegetables, by the numbers of their spots. */
export const lines = script('lv77_26_', {
  1: { by: 'granny', text: '别看我，不是我教的！' },
  2: { by: 'grandpa', text: '这把胡子，不下锅！' },
  3: { by: 'zombie', text: '白菜不说话，\n抱歉。' },
  4: { by: 'heroine', text: '我是兔子订的！' },
  5: { by: 'neighbour', text: '听说他把盐当糖了……' },
  6: { by: 'boy', text: '别削我，我扎嘴！' },
  7: { by: 'mother', text: '我晾干了，自己回家。' },
  8: { by: 'charmer', text: '喂？我在开会！' },
  9: { by: 'ghost', text: '谢谢开灯……先别开饭。' },
  10: { by: 'boss', text: '我避暑，不是避你！' },
  call: { by: 'father', text: '开饭啦！人呢？' },
  first: { by: 'father', text: '都来了！\n第一口归我。' },
});
export type Guest = Exclude<keyof typeof lines, 'call' | 'first'>;
