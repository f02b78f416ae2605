import { type Line, script } from 'kits/story/lines';
import { guests } from './guests';

/** What granny says; the first eight are halves, and the guest has the other one. */
export const leveltextdata = script('544_1_', [
  { by: 'granny', text: '你说就尝一口……' },
  { by: 'granny', text: '你说马上就到……' },
  { by: 'granny', text: '你说今天请客……' },
  { by: 'granny', text: '你说就拍一张……' },
  { by: 'granny', text: '你说谁也没讲……' },
  { by: 'granny', text: '你说这题简单……' },
  { by: 'granny', text: '你说替娃存钱……' },
  { by: 'granny', text: '你说只讲两点……' },
  { by: 'granny', text: '本店不收钱，只收大实话！' },
  { by: 'granny', text: '真货！锅归你了！' },
  { by: 'granny', text: '这话只有猫才信！' },
  { by: 'granny', text: '老李，\n你说没偷吃……' },
  { text: '嗝——！', form: 'shout', seconds: 1.2 },
  { by: 'cat', text: '喵？', seconds: 1.6 },
]);

/** What the others hear who own up; the first one has heard the ninth line. */
export const passes = script('544_1_10_', [
  { by: 'granny', text: '梦里也给你盛满！' },
  { by: 'granny', text: '站住！不要钱！' },
  { by: 'granny', text: '第三百零一张，带上我！' },
  { by: 'granny', text: '怪不得今天爆满！' },
  { by: 'granny', text: '饺子不用算，管饱！' },
  { by: 'granny', text: '我包的，馅儿更足！' },
  { by: 'granny', text: '快盛！堵上他的嘴！' },
]);

/** The other half, three times for each guest. */
const btnlist = [
  ['真的就一口！', '剩下给姐姐！', '连锅都端走！'],
  ['已经到楼下！', '人还在睡觉！', '路上堵大象！'],
  ['结账我先撤！', '大家\n随便点！', '不够再加菜！'],
  ['一张就很美！', '我从不修图！', '删了\n三百张！'],
  ['嘴上有把锁！', '只告诉了猫！', '说了整整十桌！'],
  ['看一眼就会！', '我也算半天！', '猫都做得出！'],
  ['一分也不会少！', '就买了根葱！', '存成一只皮包！'],
  ['讲完马上放假！', '讲到半夜两点！', '就超了一分钟！'],
] as const;

export const answerlist: readonly (readonly Line[])[] = btnlist.map((texts, i) =>
  texts.map((text, k) => ({ text, by: guests[i]?.who, clip: `544_1_${i + 1}_${k + 1}` })),
);

/** The honest one of each three. */
export const answer = [2, 1, 0, 2, 2, 1, 2, 1] as const;
