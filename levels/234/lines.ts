/*
 * Keeps what is said and written in the level as data, each line tied to the clip that voices it.
 * The builders put 234_ before the clip number, so a key of the sound table and a line can't drift
 * apart over the prefix. Each gift pairs the girl's remark with the old man's answer.
 */
import type { Line } from 'kits/story/lines';

/** Some words are short: they still have to be found, and read. */
const LEAST = 1.4;
const girl = (clip: string, seconds: number, text: string): Line => ({ by: 'girl', clip: `234_${clip}`, seconds, text });
/**
 * The lower bound holds for the two old people alone: grandpa('0010', 0.6) lasts 1.4, while
 * girl('9', 0.9) stays at 0.9.
 */
const spoken =
  (by: 'grandpa' | 'granny') =>
  (clip: string, seconds: number, text: string): Line => ({ by, clip: `234_${clip}`, seconds: Math.max(LEAST, seconds), text });
const [grandpa, granny] = [spoken('grandpa'), spoken('granny')];

export const lines = {
  opening: girl('0', 3, '小满有三个小时，七块零花钱。'),
  refused: grandpa('000', 2.8, '时间就是\n金钱！\n那直接\n给钱！'),
  toMe: granny('02', 0.85, '给我呀！'),
  himFirst: granny('01', 1, '先问老头！'),
  themFirst: girl('11', 2, '别急，先问爷爷奶奶。'),
  needsMoney: girl('12', 2.2, '它缺的是钱，不是时间。'),
  needsTime: girl('13', 2.2, '它缺的是时间，不是钱。'),
  corked: girl('14', 2.6, '塞子太紧，等奶奶有空来拔。'),
} as const;

/** What the girl writes about each gift, and what the old man makes of it. */
export const gifts = {
  granny: { aside: girl('1', 2.2, '奶奶有空了，上冰转圈。'), yy: grandpa('001', 3.1, '原来\n她会飞，\n就是\n一直没空。') },
  mouseHole: { aside: girl('2', 2, '老鼠洞，扩建成王府。'), yy: grandpa('002', 1.2, '门比我还高！') },
  house: { aside: girl('3', 1.1, '房子长高了。'), yy: grandpa('003', 1.7, '二楼租出去！') },
  mat: { aside: girl('4', 1.8, '草席一觉睡成了床。'), yy: grandpa('004', 1.6, '我怎么越睡越扁？') },
  bowl: { aside: girl('5', 2.1, '一碗稀饭，升成酒席。'), yy: grandpa('005', 1.1, '全部打包！') },
  sow: { aside: girl('6', 2.4, '母猪泡牛奶浴，敷黄瓜片。'), yy: grandpa('006', 1, '黄瓜给我！') },
  fire: { aside: girl('7', 1.9, '火堆换成了地暖。'), yy: grandpa('007', 1.3, '省下棉裤了！') },
  outhouse: { aside: girl('8', 1.7, '茅房镀了一层金。'), yy: grandpa('008', 0.7, '憋着！') },
  cockroach: { aside: girl('9', 0.9, '小强发了！'), yy: grandpa('009', 1, '它也姓钱？') },
  grandpa: { aside: girl('10', 1.8, '爷爷拿到一块钱。'), yy: grandpa('0010', 0.6, '存了！') },
} as const;
/**
 * These ten keys are also the names of the targets in the scene. PRICES has eleven entries: one to
 * start with and one more for each gift.
 */
export type Gift = keyof typeof gifts;

/** Whoever does up a house drives up its price. */
export const PRICES = ['9.9', '29', '59', '99', '299', '599', '999', '2999', '5999', '9999', '99999'] as const;
