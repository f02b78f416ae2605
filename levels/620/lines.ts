/*
 * Writes the script, ten lines for the host and then three for the landlord, which the reactions
 * pick by position.
 */
import { script, spokenBy } from 'kits/story/lines';

const host = spokenBy('charmer');
const landlord = spokenBy('boss');

export const levelData = script(
  'lv620_',
  [
    host('房东到楼下了！来不及收，办展！'),
    host('丢进去的，没一件回来过。'),
    host('三个月了，没人登顶。'),
    host('现场演奏，下雨天加场。'),
    host('只展一根葱，不许吃。'),
    host('理不清的，就别硬拽。'),
    host('铜像，等到发绿了。'),
    host('创作之前，它是一锅粥。'),
    host('孤品！保证没有第二只。'),
    host('全靠油粘着，别打喷嚏。'),
    landlord('开门！慢一秒，涨一成！'),
    landlord('最后一件\n《扫帚》，你来演！'),
    landlord('门票归我，垃圾归你！'),
  ],
  0,
);
/**
 * Positions counted from 0. A line inserted above shifts these, and the numbers given to `says` in
 * the reactions too.
 */
export const [OPENING, KNOCKS, LOST, WON] = [0, 10, 11, 12];
