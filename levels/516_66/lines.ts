/*
 * Makes scripts of what is spoken; the parrot's lines come straight from `memeArr`, so grid and
 * voice share one wording.
 */
import { script } from 'kits/story/lines';
import { NetworkMeme_Config_516_66 as config } from './sayings';

export const sayings = script(
  'lv516_66_',
  config.memeArr.map((text) => ({ by: 'parrot' as const, text })),
);
export const lines = script('lv516_66_says', {
  free: { by: 'father', text: '你妈出差，没人管啦！' },
  secret: { by: 'father', text: '别告诉你妈！' },
});
