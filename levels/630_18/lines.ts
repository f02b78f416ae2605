/*
 * Pairs each spoken line with its speaker, under the level's prefix; sounds.ts makes the voices
 * from this same table.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv630_18_', {
  hungry: { by: 'granny', text: '御膳三百道，就缺一碗面！' },
  rule: { by: 'guard', text: '太后不许出宫，路人随便。' },
  nobody: { by: 'granny', text: '那哀家今晚就是路人！' },
  more: { by: 'granny', text: '越来越路人！' },
  royal: { by: 'granny', text: '哎呀，太太后了！' },
  back: { by: 'boss', text: '来人，\n送太后回宫！\n面留下。' },
  mother: { by: 'boss', text: '妈，小声点！\n朕也是\n溜出来的。' },
});
