/*
 * Holds the level's spoken lines, each bound to its speaker, for the controller to say and for the
 * sound list to voice. Position carries meaning: labelData goes by turn, selectdata by turn and
 * then by card from the left, so selectdata[1][0] answers the left card of the second turn.
 */
import { script, spokenBy } from 'kits/story/lines';

const cat = spokenBy('cat');
const father = spokenBy('father');

export const storylabelDate = script('lv511_6_', {
  next: cat('喵。下一位，坐地上。'),
  books: father('我最懂猫了，看过三本书！'),
  hungry: cat('先问一句：你饿不饿？'),
  yes: father('饿！……您先吃。'),
  no: father('不饿，我吃过来的。'),
  me: cat('谁问你了？是我饿！'),
  out: cat('书白看了。下一位！'),
  belly: father('她让我摸肚子了！……嗷！'),
});

/** What she asks for, turn by turn. */
export const labelData = script(
  'lv511_6_',
  [cat('早饭吃什么，你看着办。'), cat('我想换个大房子。'), cat('起风了，给我披一件。'), cat('无聊。演点什么。')],
  9,
);

/** What she makes of each card. */
export const selectdata = [
  script('lv511_6_0_', [cat('草？下一个是不是犁地？'), cat('别人碗里的，才叫饭。'), cat('闻过了，埋了吧。')], 0),
  script('lv511_6_1_', [cat('城堡退掉，纸箱留下。'), cat('太贵，睡着有压力。'), cat('这股味，化成灰我也认得！')], 0),
  script('lv511_6_2_', [cat('穿上它，腿就没了。'), cat('你，要，给，我，洗澡？'), cat('黑的好，显毛。')], 0),
  script('lv511_6_3_', [cat('好戏！再来一百遍！'), cat('你跳你的，我不急。'), cat('它吼我！它还吼我！')], 0),
] as const;

/** Number four in the queue. */
export const queue = script('lv511_6_q_', { meow: { by: 'dog', text: '喵……汪。' } });
