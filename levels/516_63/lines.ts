/*
 * Gives each spoken line a key and a speaker, for the cues to use by name. The will is written out
 * in full because a robot voice reads it.
 */
import { script, spokenBy } from 'kits/story/lines';

const wang = spokenBy('neighbour');
const penguin = spokenBy('bird');

/**
 * The two scripts are merged into one object, so a key used in both would keep the second line.
 */
export const lines = {
  ...script('lv516_63_', {
    which: wang('去南极送冰箱，穿哪件好？'),
    dressed: wang('就这身！准没人跟我撞衫。'),
    will: { by: 'robot', text: '我冻了一辈子冰，想喝杯加冰的。' },
    eight: wang('眼泪冻八块？小意思！'),
    chicken: wang('它也来告别？噗哈哈哈！'),
    onion: wang('洋葱是借的，眼泪是真的！'),
    jar: wang('臭豆腐！一闻就是他们家！'),
    dumplings: wang('饺子！我每回只拿一半！'),
    photo: wang('半夜两点，只有它给我留灯！'),
    spoon: wang('我的勺子！它一直替我收着！'),
    note: wang('临走，还给我留了张条子！'),
    phone: wang('带锁？！这是防谁呢？'),
  }),
  ...script(
    'lv516_63_',
    {
      lolly: wang('这根我咬过，又放回去了……'),
      newOne: wang('呜……新的，是双开门……'),
      twice: wang('能装两倍的菜！哈哈哈！'),
      out: penguin('笑的，请到海里笑。'),
      flowers: penguin('我们天天穿正装，您穿这个？'),
      warm: wang('外头\n零下四十，\n里头\n零上四度！'),
    },
    14,
  ),
};
