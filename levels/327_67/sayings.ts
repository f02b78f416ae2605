import type { Memes } from 'kits/words/LevelCtrl_NetworkMeme';

export const QUESTION = '我们到了吗';
export const ANSWER = '还没出发';

/** Twelve questions and the answer; no way shares a cell with another, so none can block one. */
export const NetworkMeme_Config_327_67: Memes = {
  wordArr: [
    '我们到了吗到们吗',
    '吗吗吗了我了我了',
    '了了到到们吗我到',
    '到们们我了到们们',
    '吗我了到吗吗吗我',
    '了到吗们我了了到',
    '还们我了到到们们',
    '没出发吗们我我我',
  ],
  memeArr: [...Array<string>(12).fill(QUESTION), ANSWER],
};
