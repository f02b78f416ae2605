/**
 * The level's wording, from its title to the line after it.
 */
export const iconTitle = '我们到了吗';
export const level = '划出每一句“我们到了吗”';
export const hint = '从“我”起，五个字挨着走。';
export const answer = `1. 第一行前五个字，划过去
2. 每个“我”，都能连出一句
3. 十二句以后，还剩四个字`;
export const result = '油没花，花了十二块。';
