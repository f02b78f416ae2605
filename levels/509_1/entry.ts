/**
 * Holds the level's player-facing texts: title, task, hint, numbered solution and closing line.
 */
export const iconTitle = '一元飞月球';
export const level = '把收费单拖给能省钱的';
export const hint = '左右拖着找。关着的窗口里有人吃面。';
export const answer = `1. 单子拖给母鸡
2. 单子拖给旺财
3. 单子拖给奶奶
4. 单子拖到西瓜
5. 单子拖给小猪
6. 向左拖动画面
7. 单子拖给排着队的爸爸和孩子
8. 单子拖到大箱子
9. 单子拖给妈妈
10. 单子拖到氧气机
11. 点一下关着的窗口
12. 单子拖给吃面的阿强`;
export const result = '月球到了！怎么有鸡叫？';
