import { inVoiceOf, type Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

const line = (by: SpeakerName, clip: string, text: string): Line => ({ clip: `77_63_${clip}`, by, text });

export const opening = line('guard', '0_1', '年轻人专场，老人家请回！');
const guest = (clip: string, text: string): Line => line('granny', clip, text);
/** What whoever is first says with each thing, whoever it may be: see `toldBy`. */
export const guests = {
  balloons: guest('1', '我年轻，走路都发飘！'),
  pram: guest('2', '哇——\n我今年零岁！'),
  bouquet: guest('3', '小哥哥，\n你帽子真精神！'),
  skateboard: guest('4', '刹车？我没学过！'),
  fog: guest('5', '别看我，我是舞台烟雾。'),
  umbrella: guest('7', '风太大，把我吹年轻了。'),
  dumplings: guest('8', '小伙子，\n站饿了吧？趁热！'),
  speaker: guest('9', '新款音响，自己会走。'),
  phone: guest('10', '来，合影！给你磨个皮！'),
};

/** Anybody may be first, with any thing: men and women say the same, each in a voice of their own. */
export const toldBy = (sex: 'f' | 'm', said: Line): Line => inVoiceOf(sex === 'f' ? 'granny' : 'grandpa', said);
export const everyVoice: readonly Line[] = Object.values(guests).flatMap((said) => [toldBy('f', said), toldBy('m', said)]);

export const bouncer = {
  pram: line('guard', '2_1', '零岁？够年轻，请！'),
  bouquet: line('guard', '3_1', '会叫小哥哥，准是年轻人。'),
  fog: line('guard', '5_1', '烟雾怎么还穿布鞋？'),
  rod: line('guard', '6_1', '站住！猫也得买票！'),
  dumplings: line('guard', '8_1', '规矩是规矩，饺子是饺子。'),
  phone: line('guard', '10_1', '照片上才十八？请进！'),
};
