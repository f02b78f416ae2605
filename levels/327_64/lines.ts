/*
 * Gives each spoken line a key, a speaker and a text, all under one prefix.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv327_64_', {
  empty: { by: 'boy', text: '作文写不出来！' },
  cure: { by: 'teacher', text: '抓药！十五味。' },
  dear: { by: 'grandpa', text: '上秤？八十八。' },
  chews: { by: 'boy', text: '啊——' },
  corrects: { by: 'teacher', text: '药里有错字！' },
});
