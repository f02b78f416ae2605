/*
 * Maps the level's sound ids to tunes, effects and the voices of its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * Songs count one behind the jukebox's pages: page 2 plays song_1, and page 1 is silence.
 */
export const sounds: Sounds = {
  '327_36_bgm': { tune: 'suspense' },
  ...voicesOf(lines),
  '327_36_bell': { effect: 'bigBell' },
  '327_36_seal': { effect: 'boing' },
  '327_36_scan': { effect: 'message' },
  '327_36_splash': { effect: 'splash' },
  '327_36_sneeze': { effect: 'sneeze' },
  '327_36_stamp': { effect: 'bonk' },
  '327_36_song_1': { tune: 'dance' },
  '327_36_song_2': { tune: 'main' },
  '327_36_song_3': { tune: 'romance' },
};
