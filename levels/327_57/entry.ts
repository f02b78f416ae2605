/**
 * Holds the level's texts; the answer is one string with a step per line.
 */
export const iconTitle = '老虎今天吃素';
export const level = '给八盘青菜，各加一种味道';
export const hint = '冰箱里有一样，树洞里有一样。';
export const answer = `1. 点冰箱门
2. 点树洞门
3. 冰淇淋拖到一盘青菜
4. 方糖拖到一盘
5. 柠檬拖到一盘
6. 苦瓜拖到一盘
7. 盐拖到一盘
8. 臭豆腐拖到一盘
9. 辣椒拖到一盘
10. 泡腾片拖到一盘
11. 跑鞋别碰`;
export const result = '草地秃了，羊很有意见。';
