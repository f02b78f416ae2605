import type { Memes } from 'kits/words/LevelCtrl_NetworkMeme';

/** Each saying can be traced in one way only. */
export const NetworkMeme_Config_516_66: Memes = {
  wordArr: [
    '多喝热水你看看人',
    '东穿不天的冷么家',
    '西秋裤去哪回这孩',
    '从哪拿的就放热子',
    '箱里有剩菜自己多',
    '冰再玩手机试试懂',
    '都几点了还不起事',
    '我上辈子欠你们的',
  ],
  memeArr: [
    '都几点了还不起',
    '你看看人家孩子多懂事',
    '这么冷的天不穿秋裤',
    '多喝热水',
    '我上辈子欠你们的',
    '东西从哪拿的就放回哪去',
    '再玩手机试试',
    '冰箱里有剩菜自己热',
  ],
};
