/*
 * Who says what, by key; the controller hangs these lines on its cues, and the voices are derived
 * from them.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv77_29_', {
  bride: { by: 'ghost', text: '她……是条床单？' },
  hero: { by: 'boy', text: '没披风，我只是豆豆。' },
  curtain: { by: 'neighbour', text: '难怪一拉上就犯困。' },
  turban: { by: 'charmer', text: '别看！……发型可以看。' },
  flue: { by: 'monster', text: '阿——嚏！' },
  away: { by: 'granny', text: '我晾的是衣服，不是我！' },
});
