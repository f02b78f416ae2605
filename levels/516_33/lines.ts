/*
 * Gives every spoken line a key and one of two speakers, under the prefix `lv516_33_`; the sound
 * table draws its voices from this same script.
 */
import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');
const magician = spokenBy('charmer');

export const leveltextdata = script('lv516_33_', {
  rumour: girl('听说，隔壁老李他……'),
  popcorn: girl('看热闹，\n配爆米花！'),
  eggs: girl('鸡蛋半价，最后一箱！'),
  letter: girl('这封情书，没看就烧！'),
  dance: girl('广场舞，缺个领队！'),
  secrets: girl('魔术揭秘，谁想看？'),
  notebook: girl('鞋里怎么有小本子？'),
  curls: girl('真卷发，弹得开鸡！'),
  opening: magician('只想让她保密，变出十八个！'),
  found: girl('找到了！\n就她样样都打听。'),
  known: magician('完了，全场都知道鸽子在哪！'),
  again: magician('再变一次，这回准灵！'),
});
