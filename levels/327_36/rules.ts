/*
 * Lists the three pages of the rule sheet; the tasks open them as 1, 2 and 3.
 */
import type { RulePage } from 'kits/rules/RuleSheet';

export const rules: readonly RulePage[] = [
  {
    head: '守规矩，就能下班。',
    rules: ['零点开饭，先看钟。', '鱼喂海豹，\n胡萝卜喂“兔子”。', '看不见、看不清，扫一扫。', '有事别问我，问就加班。'],
  },
  { rules: ['先给漩涡交停车费。', '吉他给歌手，硬币给财迷。', '撞见同事吃火锅，快溜。'] },
  {
    rules: ['别跑，别讲理：跳舞送音响，花轿送花，打碟免谈。'],
    foot: '馆长守馆四十年，没准点下过班。她说，有人来接，就走。',
  },
];
