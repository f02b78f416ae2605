/*
 * Ties the level's own sound names to recipes and adds the voices made from its spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

/**
 * The voices are spread in last, so one of them would replace an effect of the same name.
 */
export const sounds: Sounds = {
  lv810_snore: { effect: 'snore' },
  lv810_getTool: { effect: 'pick' },
  lv810_useTool: { effect: 'powerUp' },
  lv810_dalei: { effect: 'sneeze' },
  lv810_jian: { effect: 'bubbles' },
  lv810_tree: { effect: 'fight' },
  lv810_chick: { effect: 'bird' },
  lv810_drink: { effect: 'drink' },
  lv810_dog: { effect: 'dog' },
  lv810_cat: { effect: 'cat' },
  lv810_pig: { effect: 'pig' },
  lv810_keys: { effect: 'key' },
  lv810_fry: { effect: 'fire', pitch: 1.4 },
  lv810_cry: { effect: 'sob' },
  ...voicesOf(leveltextdata),
};
