/*
 * Collects what is said in the level, ties each text to its speaker and exports the two scripts
 * merged as `lines`, from which the cues and the voices are taken.
 */
import { script, spokenBy } from 'kits/story/lines';

const granny = spokenBy('granny');
const charmer = spokenBy('charmer');
const father = spokenBy('father');
const mother = spokenBy('mother');
/** Her lorry has no free place beside its window, so her name stands on the bubble. */
const driver = (text: string) => ({ by: 'granny', as: '桂香', text }) as const;

/**
 * Numbers follow the order of the entries: `bet` is 1 and `soldOut` 15. An entry put in between
 * would shift those after it, and a longer list would run towards the second script, which starts
 * at 17.
 */
const selling = script('lv516_18_', {
  bet: father('奖金一人一半，看谁会赚！'),
  deal: mother('行，\n输的洗一年碗。'),
  double: charmer('信我，明天就翻倍！'),
  cat: charmer('再来一张，猫才肯招手。'),
  party: charmer('先庆祝，再赚钱！'),
  throne: charmer('坐这儿等，钱自己来。'),
  rich: father('当首富，\n得先穿得像！'),
  interest: father('钱花完了。\n那……\n利息呢？'),
  leaves: charmer('公司很好，它要出趟远门。'),
  pot: granny('一张？够买口大锅！'),
  hat: granny('帽子一高，味道就香！'),
  wheels: granny('有轮子了，追着人卖！'),
  stall: granny('别挤，\n队尾在隔壁省！'),
  lorry: driver('看好家，\n我去去就回！'),
  soldOut: driver('卖光了！\n差点连锅也卖了！'),
});
/** Number 16 is nobody's. */
const spending = script(
  'lv516_18_',
  {
    dress: driver('你信我，\n我给你打扮！'),
    house: driver('老房子\n也要化个妆！'),
    table: driver('桌子要圆，谁都有座！'),
    crown: driver('这顶是\n大股东戴的！'),
    dog: driver('看门也是入股，分骨头！'),
    adviser: charmer('奶奶！您就\n缺个投资大师！'),
    first: mother('先把奶奶的摊子养大！'),
    mine: father('我的钱，\n我自己会投！'),
  },
  17,
);
/**
 * A key used in both scripts would keep just the text from `spending`.
 */
export const lines = { ...selling, ...spending };
