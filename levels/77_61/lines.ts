import { script, type Words } from 'kits/story/lines';

/** She speaks at the near end of the road, and first one looks at what has changed at the far end. */
const guide = (text: string): Words => ({ by: 'neighbour', text, seconds: 3 });

/** The first ten are said when the place of that number is famous. */
export const titlelist = script(
  '77_61_',
  [
    guide('水坑改名了，叫天空之镜！'),
    guide('这石头，坐一下二十！'),
    guide('牛不耕地，\n牛在直播。'),
    guide('树越歪，许愿越灵！'),
    guide('草堆一晚八百，\n虫子免费！'),
    guide('井水加块冰，就叫手冲！'),
    guide('稻草人转正了，\n有编制！'),
    guide('鸡蛋不叫鸡蛋，叫盲盒！'),
    guide('最豪华的是\n厕所，\n别拍照！'),
    guide('旺财上班了，认票不认人！'),
    { by: 'father', text: '我有个\n大计划！\n钱，你出。' },
  ],
  0,
);
export const OPENING = 10;
