import { script } from 'kits/story/lines';

/** What tenants say to their notice, by the numbers of their spots. */
export const lines = script('lv77_30_', {
  1: { by: 'boss', text: '刷牙？合同里没写！' },
  2: { by: 'granny', text: '等等，糖还没炒好！' },
  3: { by: 'grandpa', text: '都是牙缝里省的！' },
  4: { by: 'zombie', text: '打扰了，我自己走。' },
  5: { by: 'neighbour', text: '别催，这把要胡了！' },
  6: { by: 'guard', text: '我守嗓门，不算住！' },
  7: { by: 'charmer', text: '南北通透，天天有糖！' },
  8: { by: 'heroine', text: '水怎么不甜了？' },
  brushed: { by: 'boy', text: '我真的刷牙了！' },
  clean: { by: 'mother', text: '真干净！', seconds: 1.6 },
});
export type Who = Exclude<keyof typeof lines, 'brushed' | 'clean'>;
