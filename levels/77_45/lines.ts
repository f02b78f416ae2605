import { script } from 'kits/story/lines';

/** Everybody is here, more or less. The answers stay on their flags. */
export const lines = script('lv77_45_', {
  1: { by: 'father', text: '到站叫我！' },
  2: { by: 'mother', text: '我说过一遍：到。' },
  3: { by: 'granny', text: '等红薯熟！' },
  4: { by: 'grandpa', text: '到！十块。' },
  5: { by: 'neighbour', text: '嘘……到。' },
  6: { by: 'boss', text: '到，散会！' },
  7: { by: 'charmer', text: '朕在。' },
  8: { by: 'guard', text: '票呢？……哦，到。' },
  9: { by: 'teacher', text: '到此一游的到！' },
  10: { by: 'boy', text: '吃完就到！' },
  all: { by: 'girl', text: '集合！', seconds: 1.2 },
});
export type Who = Exclude<keyof typeof lines, 'all'>;
