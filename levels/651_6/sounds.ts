/*
 * Joins the voices made from the spoken lines with the tune and effects of the level. The named
 * effects come after the voices, so they would win if a key were the same.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv651_6_bgm: { tune: 'palace' },
  lv651_6_gong: { effect: 'gong' },
  lv651_6_glass: { effect: 'sparkle' },
  lv651_6_brush: { effect: 'sweep' },
  lv651_6_dryer: { effect: 'wind' },
  lv651_6_spoon: { effect: 'pour' },
  lv651_6_sneeze: { effect: 'sneeze' },
  lv651_6_giggle: { effect: 'giggle' },
  '651_6_hamer': { effect: 'hammer' },
};
