/*
 * Ties the neighbour's one spoken line to its voice clip.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv306_3_', {
  witness: { by: 'neighbour', text: '我听见了！烤箱里有人哼歌！', clip: 'lv306_3_0' },
});
