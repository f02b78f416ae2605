/*
 * Holds the whole dialogue as data: for each visitor a greeting, a few exchanges of questions and
 * answers, and sometimes a last outburst. Small helpers tie a speaker and a clip number to a text,
 * so a line and its recording are named in one place. Choosing among the questions is left to
 * whoever reads the data.
 */
import type { Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

/**
 * The number is completed to the full clip name: 000_1 becomes lv_327_59_000_1. It has to be
 * unique within the level, or two texts would share one recording.
 */
const line = (by: SpeakerName, clip: string, text: string): Line => ({ clip: `lv_327_59_${clip}`, by, text });
/**
 * All questions come from the seller.
 */
const asked = (clip: string, text: string): Line => line('neighbour', clip, text);

/** A question that names what somebody can't bear to hear has an angry answer; all others of an exchange share a calm one. */
interface Question {
  readonly asks: Line;
  /**
   * Left out for a harmless question; the calm line of the exchange then answers it.
   */
  readonly angry?: Line;
}
interface Exchange {
  /** What his anger does to him besides. */
  readonly sinks?: { readonly pose: 'crouch' };
  /**
   * A slip of the tongue that also has to fit every harmless question of its exchange.
   */
  readonly calm: Line;
  readonly options: readonly Question[];
}
interface Visitor {
  readonly arrives: Line;
  readonly exchanges: readonly Exchange[];
  /** What he says when a thing from the booth has the last word. */
  readonly clue?: Line;
}

/**
 * The speakers stand in the order of CREATURES. The cast is needed because map gives an array of
 * unknown length, and the four names here rely on exactly four functions.
 */
const [robot, clay, sugar, snow] = (['boss', 'grandpa', 'heroine', 'father'] as const).map(
  (by) => (clip: string, text: string) => line(by, clip, text),
) as [typeof asked, typeof asked, typeof asked, typeof asked];
/**
 * One line for two questions, both of which treat her as something to eat. It is kept apart so
 * that both options point to the same clip.
 */
const lickable = sugar('025', '当我是糖葫芦呢！');

/**
 * The index is the same as in CREATURES. The first two visitors have three exchanges and no clue,
 * the last two have two and a clue, so each of them can be brought to three outbursts.
 */
export const visitors: readonly Visitor[] = [
  {
    arrives: robot('000_1', '一张票，我百分百是人。'),
    exchanges: [
      {
        calm: robot('002_1', '一台……不，一位。'),
        options: [
          { asks: asked('000', '您和洗衣机是亲戚？'), angry: robot('001', '我有灵魂！还有说明书！') },
          { asks: asked('002', '您几位？') },
          { asks: asked('003', '买几张票？') },
        ],
      },
      {
        calm: robot('005_1', '机油……不，橙汁。'),
        options: [
          { asks: asked('004', '打折时买的吧？'), angry: robot('004_1', '原价！我是原价！') },
          { asks: asked('005', '喝点什么？') },
          { asks: asked('006', '来瓶饮料？') },
        ],
      },
      {
        calm: robot('008_1', '防水……我是说会水。'),
        options: [
          { asks: asked('007', '保修期过了吧？'), angry: robot('007_1', '你才过期！滴滴滴！') },
          { asks: asked('008', '会游泳吗？') },
          { asks: asked('009', '水深，怕不怕？') },
        ],
      },
    ],
  },
  {
    arrives: clay('010_1', '一张老人票，省两块。'),
    exchanges: [
      {
        calm: clay('012_1', '两千……二十多。'),
        options: [
          { asks: asked('010', '大爷，您掉渣了。'), angry: clay('011', '那是饼干渣！我刚吃的！') },
          { asks: asked('012', '您高寿？') },
          { asks: asked('013', '您今年多大？') },
        ],
      },
      {
        calm: clay('015_1', '一窑……一屋，八个。'),
        options: [
          { asks: asked('014', '地摊上捏的吧？'), angry: clay('014_1', '老师傅捏的！捏了三天！') },
          { asks: asked('015', '家里几口人？') },
          { asks: asked('016', '兄弟几个？') },
        ],
      },
      {
        calm: clay('018_1', '我站架子上就行。'),
        sinks: { pose: 'crouch' },
        options: [
          { asks: asked('017', '下雨天敢出门吗？'), angry: clay('017_1', '别提雨！我腿软！') },
          { asks: asked('018', '要储物柜吗？') },
          { asks: asked('019', '东西放哪儿？') },
        ],
      },
    ],
  },
  {
    arrives: sugar('020_1', '一张票，我人美嘴甜。'),
    exchanges: [
      {
        calm: sugar('022_1', '还行，就是有点黏。'),
        options: [
          { asks: asked('020', '您甜得我牙疼。'), angry: sugar('021', '那是你不刷牙！') },
          { asks: asked('022', '今天真晒。') },
          { asks: asked('023', '热不热？') },
        ],
      },
      {
        calm: sugar('026_1', '拍吧，别拍后面那根棍。'),
        options: [
          { asks: asked('024', '能舔一口吗？'), angry: lickable },
          { asks: asked('026', '您多少钱一根？'), angry: lickable },
          { asks: asked('027', '拍张照吗？') },
        ],
      },
    ],
    clue: sugar('028', '蚂蚁！别让它尝我！'),
  },
  {
    arrives: snow('029_1', '一张票！我最不怕热了！'),
    exchanges: [
      {
        calm: snow('031_1', '刚洗完澡，还在洗。'),
        options: [
          { asks: asked('029', '来杯热茶？'), angry: snow('030', '热的？你想害我！') },
          { asks: asked('031', '您一身汗？') },
          { asks: asked('032', '怎么滴水了？') },
        ],
      },
      {
        calm: snow('034_1', '胡萝卜吃多了。'),
        options: [
          { asks: asked('033', '去太阳底下排队？'), angry: snow('036', '不去！我属冰棍的！') },
          { asks: asked('034', '鼻子挺特别。') },
          { asks: asked('035', '鼻子怎么是橙的？') },
        ],
      },
    ],
    clue: snow('037', '别捂！我要化了！'),
  },
];

/**
 * Spoken by the guard and fitting any visitor, so they stand outside the list above.
 */
export const arrests: readonly Line[] = [line('guard', '038', '名字带人不算，岸上坐！'), line('guard', '039', '下水就没了，跟我乘凉去！')];
