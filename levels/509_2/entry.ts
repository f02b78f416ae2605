export const iconTitle = '欠王姐十碗面';
export const level = '用家里的东西，一碗碗还清';
export const hint = '值钱的不一定贵，找最吵的。';
export const result = '还清了，又吃了一碗。';
