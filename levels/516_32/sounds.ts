/*
 * Puts together the level's table of sounds: voices made from the lines, then its tune and its
 * effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an entry below with the same key would replace a voice.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_32_bgm: { tune: 'home' },
  lv516_32_run: { effect: 'running' },
  lv516_32_crash: { effect: 'explosion', pitch: 1.4 },
  lv516_32_sail: { effect: 'splash' },
  lv516_32_roll: { effect: 'whooshOut' },
  lv516_32_beat: { effect: 'heartbeat' },
  lv516_32_sip: { effect: 'drink' },
  lv516_32_fire: { effect: 'fire' },
  lv516_32_bird: { effect: 'bird' },
  lv516_32_knit: { effect: 'scissors' },
  lv516_32_game: { effect: 'powerUp' },
  lv516_32_coat: { effect: 'zip' },
  lv516_32_guitar: { effect: 'guitar' },
  lv516_32_stamp: { effect: 'stoneBreak' },
  lv516_32_cat: { effect: 'cat' },
};
