/*
 * Gathers the level's sounds by key: voices derived from the script, one tune, and effects.
 * Controller and scene name them as plain strings, so a key changed here must be changed there
 * too.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices come first, so an entry below with the same key would replace one.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_27_scroll: { tune: 'palace' },
  lv77_27_stamp: { effect: 'gong' },
  lv77_27_door: { effect: 'doorOpen' },
  lv77_27_drop: { effect: 'waterDrop' },
  lv77_27_bird: { effect: 'bird' },
  lv77_27_hooves: { effect: 'running' },
  lv77_27_pearls: { effect: 'bubbles' },
  lv77_27_bell: { effect: 'bell' },
  lv77_27_hum: { effect: 'phoneBuzz' },
  lv77_27_drums: { effect: 'pluck' },
  lv77_27_wind: { effect: 'wind' },
  lv77_27_cat: { effect: 'cat' },
  lv77_27_wipe: { effect: 'wipe' },
  lv77_27_wood: { effect: 'knock' },
  lv77_27_tape: { effect: 'tear' },
  lv77_27_pour: { effect: 'pour' },
  lv77_27_bids: { effect: 'applause' },
};
