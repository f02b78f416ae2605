/**
 * Keeps the level's title, task, hint, numbered answers and closing line as text.
 */
export const iconTitle = '大实话饺子馆';
export const level = '接下半句，选大实话';
export const hint = '漂亮话别信，挑最不好意思说的那句。';
export const answer = `1. 豆豆：连锅都端走
2. 阿强：人还在睡觉
3. 老钱：结账我先撤
4. 小雅：删了三百张
5. 王姐：说了整整十桌
6. 林老师：我也算半天
7. 美玲：存成一只皮包
8. 钱总：讲到半夜两点`;
export const result = '最大的实话，藏在厨师帽里。';
