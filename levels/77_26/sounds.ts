/*
 * Gives each sound name of the level its tune or effect, and adds the voices made from its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an entry below would replace a voice of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_26_home: { tune: 'home' },
  lv77_26_up: { effect: 'boing' },
  lv77_26_ring: { effect: 'phone' },
  lv77_26_hum: { effect: 'phoneBuzz' },
  lv77_26_switch: { effect: 'switch' },
  lv77_26_strip: { effect: 'cloth' },
  lv77_26_ice: { effect: 'chest' },
  lv77_26_gasp: { effect: 'gasp' },
  lv77_26_dog: { effect: 'dogWhine' },
  lv77_26_fire: { effect: 'fire' },
  lv77_26_write: { effect: 'write' },
  lv77_26_hen: { effect: 'chicken' },
  lv77_26_shut: { effect: 'doorClose' },
  lv77_26_drop: { effect: 'waterDrop' },
  lv77_26_cat: { effect: 'cat' },
  lv77_26_eat: { effect: 'eat' },
  lv77_26_burp: { effect: 'burp' },
  lv77_26_flee: { effect: 'whooshOut' },
  lv77_26_giggle: { effect: 'laughter' },
};
