/*
 * Holds the words of the level: `chats` answers boards that were solved, and `lines` serves the
 * other moments. Both go to sounds.ts for their voices, and steps.tsx turns the chats into cues.
 */
import { type Line, script } from 'kits/story/lines';

const [dad, mum] = ['father', 'mother'] as const;

/** What both say to a board that was met in the right way, and the numbers of the clips. */
const said = [
  [dad, '草帽一戴，海边数我最帅！', 21, mum, '海边有你，所以我去雪山。', 22],
  [dad, '花衬衫，\n谁穿谁年轻！', 5, mum, '羽绒服，谁穿谁聪明。', 4],
  [mum, '雪地里啃\n烤红薯，神仙！', 6, dad, '好香……\n我是说，\n我的瓜好香！', 7],
  [dad, '人字拖，走路自带掌声！', 8, mum, '先别鼓掌，\n等你滑倒再鼓。', 9],
  [mum, '滑雪板一踩，烦恼全甩掉！', 10, dad, '你说的烦恼……不会是我吧？', 11],
  [dad, '有了游泳圈，\n我敢下\n到膝盖！', 12, mum, '到膝盖？\n洗脚盆就够了呀。', 13],
  [mum, '雪人真好……\n就是不会聊天。', 14, dad, '螃蟹也不会。一起泡水看雪？', 15],
] as const;
/**
 * Rows follow the order of the boards, since steps.tsx reads `chats[i]`. The first row gives dad
 * with clip `110_5_21`, then mum with `110_5_22`. There are seven rows for eight boards, so the
 * last board gets no chat.
 */
export const chats = said.map(([by, text, clip, other, answer, next]): readonly Line[] => [
  { by, text, clip: `110_5_${clip}` },
  { by: other, text: answer, clip: `110_5_${next}` },
]);

export const lines = script('110_5_', {
  mixedUp: { by: 'girl', text: '爸去海边，\n妈去雪山，\n行李混了！' },
  lolly: { by: mum, text: '带这个上雪山？我成冰棍了！' },
  winter: { by: dad, text: '我去晒太阳，你当我去过冬？' },
  tea: { by: mum, text: '光有热水，我泡茶吗？', clip: '110_5_16' },
  dry: { by: mum, text: '池子是干的，我来晒咸鱼？', clip: '110_5_17' },
  months: { by: dad, text: '三个月攻略，\n白做了！', clip: '110_5_18' },
  home: { by: mum, text: '都别去了，回家拖地。', clip: '110_5_19' },
  spring: { by: 'girl', text: '爸妈泡温泉，我的假期泡汤了！', clip: '110_5_20' },
});
