/*
 * Gives the level's sound names their tune or effect; the controller plays several by name.
 */
import type { Sounds } from 'sound';

export const sounds: Sounds = {
  lv77_46_bg: { tune: 'suspense' },
  lv77_46_open: { effect: 'drawer' },
  lv77_46_cloth: { effect: 'cloth' },
  lv77_46_hide: { effect: 'boing' },
  lv77_46_door: { effect: 'doorOpen' },
  lv77_46_fall: { effect: 'plop' },
  lv77_46_twang: { effect: 'boing' },
};
