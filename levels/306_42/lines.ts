/*
 * Gives each clip its speaker and its words. The controller builds the keys itself, from `item_`
 * and the number of a thing or `error_` and that of a guest, so renaming one here breaks the
 * lookup there. Don't sort them either: item_8 stands before item_7 on purpose.
 */
import { script, spokenBy } from 'kits/story/lines';

const [zombie, ghost, boy] = [spokenBy('zombie'), spokenBy('ghost'), spokenBy('boy')];

/** What somebody says of each thing, in the order of the clips. */
export const lines = {
  ...script('lv306_42_', {
    item_1: zombie('谢谢。领带一系，脖子直了。'),
    item_2: zombie('兜里有张假条，到现在没批。'),
    item_3: zombie('盒饭还在，它也活过来了。'),
    item_4: zombie('这是我工牌，麻烦贴正。'),
    item_5: zombie('我的左手！难怪鼓掌没声。'),
    item_6: boy('嗷！刚才那小孩不是我！'),
    item_8: boy('爪子不用洗，妈妈别问。'),
    item_7: boy('真尾巴！夹子是天生的！'),
    item_9: boy('稍等，咬人得先上发条。'),
    item_11: ghost('看见我了？那快说害怕！'),
    item_12: ghost('夜灯？我是怕你们怕黑！'),
    item_10: boy('这作业不是我的，我抓来的！'),
    item_13: ghost('没脚也得穿，地上凉。'),
    item_14: ghost('镜子里没人？嗯，是我。'),
    item_15: ghost('小熊胆小，离不开我。'),
    start: ghost('我洗得太干净，都看不见了！'),
  }),
  ...script(
    'lv306_42_',
    {
      error_0: zombie('抱歉，上班不让带这个。'),
      error_1: ghost('别往我身上挂，这儿有人！'),
      error_2: boy('嗷？恐龙不用这个！'),
    },
    18,
  ),
};
