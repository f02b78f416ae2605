export const iconTitle = '奶奶又忘了买盐';
export const level = '用道具，送奶奶过八次马路';
export const hint = '红灯一亮车就停，秋千也能用。';
export const result = '买到了，是糖。';
