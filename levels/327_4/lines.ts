import { script, spokenBy } from 'kits/story/lines';

const boss = spokenBy('boss');

/** For a whole song he doesn't get a word in. */
export const tries = script('lv327_4_', [boss('师傅，我点的……'), boss('不是，我点的是……'), boss('师傅，你听我说……'), boss('我就说一句……')]);
export const endings = script(
  'lv327_4_',
  {
    succ: boss('我点的是炒饭。'),
    fail: boss('打包吧，师傅也带走。'),
  },
  5,
);
