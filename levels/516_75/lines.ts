/*
 * Collects the spoken lines, each spread from one of three speakers so that voice and shown name
 * stay together. growing.ts hands the boy's growing-up lines to the gates.
 */
import { script } from 'kits/story/lines';

const mother = { by: 'mother', as: '美玲' } as const;
const boy = { by: 'boy', as: '豆豆' } as const;
const father = { by: 'father', as: '大勇' } as const;

/**
 * A key need not equal the gate's sign: the "whisk" gate says lines.duster. Rename keys together
 * with their uses in growing.ts.
 */
export const lines = script('lv516_75_', {
  whose: { ...mother, text: '奶奶是妖，\n爷爷是仙，\n娃随谁？' },
  rule: { ...mother, text: '别抢！\n谁喂得多，\n就随谁！' },
  horns: { ...boy, text: '长角真好，撞桌子不疼！' },
  halo: { ...boy, text: '头顶有灯，半夜好找奶瓶！' },
  gong: { ...boy, text: '咣！全家都\n起床陪我啦！' },
  duster: { ...boy, text: '爷爷的法宝，专治灰尘！' },
  quilt: { ...boy, text: '我不冷……是奶奶冷！' },
  gauze: { ...boy, text: '飘是真飘，就是屁股凉！' },
  pig: { ...boy, text: '驾！哼哼，别光顾着吃！' },
  cloud: { ...boy, text: '这朵云真软……它尿了？！' },
  asGranny: { ...boy, text: '乖，\n多吃点……\n我怎么\n成奶奶了？' },
  asGrandpa: { ...boy, text: '一毛，\n两毛……\n我胡子\n拖地了！' },
  won: { ...boy, text: '我随妈！家里她说了算！' },
  weak: { ...father, text: '不妖也不仙？随我！举高高！' },
  hug: { ...boy, text: '爷爷奶奶抱抱啦，\n羞羞！' },
  onlyGranny: { ...father, text: '妖气冲天？快飞去哄爷爷！' },
  onlyGrandpa: { ...father, text: '奶奶气得掀锅了！快去抱抱！' },
});
