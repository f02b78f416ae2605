import { script, spokenBy } from 'kits/story/lines';

const rabbit = spokenBy('girl');

/** The jade rabbit comments on everything. The first ten belong to what gets warm. */
export const lines = script('lv630_11_', {
  window: rabbit('看见奶奶家了！她家有暖气！'),
  washing: rabbit('裤子会弯了，冻了三百年！'),
  dog: rabbit('说了别舔柱子，非要舔！'),
  kid: rabbit('我的耳朵！原来还在！'),
  kitchen: rabbit('灶热了，姜汤给嫦娥留着！'),
  bed: rabbit('床一热，后羿就到家了！'),
  wife: rabbit('嫦娥要飞了！这回带上他！'),
  ceiling: rabbit('屋顶的鼻涕擦干净了！'),
  wall: rabbit('墙都红了，它不好意思冷。'),
  floor: rabbit('地板能打滚了，谁也别拦！'),
  cured: rabbit('什么相思病，她就是怕冷！'),
  gone: rabbit('人搬走了，呼噜还在床上！'),
  opening: rabbit('月宫停暖气了！快，热水袋！'),
});
export type Zone = Exclude<keyof typeof lines, 'cured' | 'gone' | 'opening'>;
