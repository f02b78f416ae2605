/*
 * Pairs each spoken text with its speaker; \n sets where a line breaks.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_55_', {
  today: { by: 'mother', text: '三年没涨工资，今天必须谈！' },
  rule: { by: 'zombie', text: '我也等过。\n老板只听\n老板的。' },
  me: { by: 'boss', text: '老板好！我能涨工资吗？' },
  more: { by: 'boss', text: '来得正好，这些也归你！' },
});
