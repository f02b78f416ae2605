/*
 * Collects what is said in this level and by whom; the stages use a line's text or its clip, and
 * the sounds take in all the voices.
 */
import { script } from 'kits/story/lines';

export const lines = script('327_10_', {
  hair: { by: 'charmer', text: '才十道门？我先整整头发。' },
  giggle: { by: 'ghost', text: '嘻嘻嘻。' },
  meow: { by: 'cat', text: '喵！' },
  oh: { by: 'man', text: '哦～' },
  tune: { by: 'charmer', text: '没跑调，那是拐弯！' },
  pull: { by: 'charmer', text: '哦……' },
  skirt: { by: 'charmer', text: '裙子呢？我转得正凉快！' },
  table: { by: 'guard', text: '闹事的，\n坐小孩那桌！' },
  walls: { by: 'charmer', text: '你会穿墙，让我开十道门？' },
});
