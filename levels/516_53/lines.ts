/*
 * Keeps what is said, with its speaker, under keys that the cues refer to.
 */
import { script } from 'kits/story/lines';

const father = { by: 'father', as: '大勇' } as const;

export const lines = script('lv516_53_', {
  more: { by: 'granny', as: '桂香', text: '零下两度！再穿一件就走！' },
  rolling: { ...father, text: '妈，我四十了……我滚起来了！' },
  luggage: { by: 'guard', as: '老李', text: '超宽了，请按行李办托运。' },
  trousers: { ...father, text: '过来了！……我外裤呢？' },
});
