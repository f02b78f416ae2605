import { script, type Words } from 'kits/story/lines';

const hero = (text: string): Words => ({ by: 'father', text });
const wife = (text: string): Words => ({ by: 'mother', text });

/** Numbered as the story goes. */
export const leveldialogData = script(
  'lv616_',
  [
    hero('下班了！老婆不知道我会飞。'),
    hero('哎哟，大侠！\n……\n哦，是我。'),
    hero('先落地！谁家爸爸会飘？'),
    hero('这下好，够不着门了！'),
    hero('腰太直，不像加过班。'),
    hero('衣架？我是人，不是大衣！'),
    hero('脸太精神，不像开过会。'),
    hero('食堂的番茄酱，\n天天沾！'),
    hero('头发还在飘，楼道又没风！'),
    hero('三七分，开会没人点我名。'),
    hero('披风和星星，拿什么盖住？'),
    hero('不行，星星还在闪！'),
    hero('差不多了，钥匙在花盆下。'),
    hero('老婆，我下班了！'),
    wife('大侠！正好，马桶堵了！'),
    wife('回来啦？我也一直在家！'),
  ],
  0,
);
/** What he wishes for before each choice, and other lines that the story calls by name. */
export const [START, MIRROR, WISHES, SHINES, KEY, HOME, CLOGGED, WELCOME] = [0, 1, [2, 4, 6, 8, 10], 11, 12, 13, 14, 15] as const;
