import { script, spokenBy } from 'kits/story/lines';

const ghost = spokenBy('ghost');

/** By what pays; the clips are counted from 0. */
export const reasons = script(
  'lv509_3_',
  {
    pumpkin: ghost('南瓜床归你，我飘着睡就行。'),
    cauldron: ghost('魔药锅\n刷三遍了，\n洗澡正好！'),
    monster: ghost('柜子里的\n怪物，被他\n笑跑了！'),
    mirror: ghost('我做鬼脸，\n他给我\n打满分？'),
    thunder: ghost('雷公收了钱，答应去隔壁打。'),
    web: ghost('三百年的\n蛛网……擦，\n必须擦！'),
    bats: ghost('蝙蝠转圈，一小时三颗糖。'),
    count: ghost('祖宗别生气，他画得真像！'),
    candles: ghost('蜡烛收走，怕烫着他。可我怕黑！'),
    zombie: ghost('僵僵胳膊直，晾尿布不打弯。'),
  },
  0,
);

/** What all this is about, and what he says to whoever hands him the last bill: it is for a hug. */
export const opening = script('lv509_3_', { found: ghost('门口捡了个娃！奶粉钱，谁出？'), hug: ghost('抱抱免费！还有谁没付钱？') }, 10);

export const fees = ['奶粉费', '尿布费', '洗澡费', '理发费', '学步费', '衣服费', '看牙费', '玩具费', '上学费', '抱一抱'];
