export const iconTitle = '同事跟回家了';
export const level = '请走僵尸同事，好好睡一觉';
// The level has a hint button of its own.
export const hint = '';
export const answer = '';
export const result = '周六早上，群里问：在吗？';
