/*
 * Holds the level's one spoken line, said by mother, under lv306_34_.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv306_34_', {
  start: { by: 'mother', text: '妈替你存着呢！存哪儿来着……' },
});
