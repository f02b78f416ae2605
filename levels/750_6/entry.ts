/**
 * Texts the player reads; the steps of the answer follow the order of plates in weight.ts.
 */
export const iconTitle = '阿飘飘不动了';
export const level = '帮阿飘减到90，再给他海报';
export const hint = '“÷0.5”会变重。海报在右边的蝙蝠那儿。';
export const answer = `1. 按住阿飘左右拖，接钥匙和钳子，躲锁链
2. 前三块，站左、右、左
3. 第四块，站左边：x0.3
4. 后三块，站左、左、右
5. 兔子装往下掉时，把右边的海报拖给阿飘`;
export const result = '从此鬼屋不关灯，怕吓着鬼。';
