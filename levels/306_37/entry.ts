/**
 * Holds the level's title, task, hint, solution and closing line as plain strings.
 */
export const iconTitle = '刚拖的地别踩';
export const level = '用十个办法，送新娘去拜堂';
export const hint = '花盆后面，有双带泥的靴子。';
export const answer = `1. 骨头拖给旺财
2. 拖出花盆后的豆豆
3. 响着的电话拖给拖地的阿姨
4. 点钟，把时针拨到五点
5. 喇叭拖给左边的司仪
6. 喷漆拖给排头的新娘
7. 拖把拖给新娘
8. 话筒拖给新娘
9. 气球拖给新娘
10. 照片拖给新娘`;
export const result = '第十一位新娘，自己也舍不得踩。';
