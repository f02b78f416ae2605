/*
 * Holds the level's three spoken lines, each with its speaker.
 */
import { script } from 'kits/story/lines';

export const leveltextdata = script('lv516_37_', {
  polite: { by: 'mother', text: '您好，麻烦开下门！' },
  rules: { by: 'guard', text: '规矩：十道门，自己开！' },
  note: { by: 'granny', text: '备注写了：放门口。' },
});
