export const iconTitle = '十八个王姐';
export const level = '用线索排除，找出真王姐';
export const hint = '有样东西，得用锤子才拿得到。';
export const result = '真王姐说：听说是我？';
