/**
 * Holds the level's wording: title, task, hint, solution in thirteen steps and closing line.
 */
export const iconTitle = '奶奶买了十个音响';
export const level = '十个音响，让全屋都跳起来';
export const hint = '门后、墙里、电视里，都有人。';
export const answer = `1. 点开左边的门
2. 把锤子拖到墙上
3. 把遥控器拖到电视
4. 音响拖给爷爷
5. 音响拖给奶奶
6. 音响拖给小满
7. 音响拖给豆豆
8. 音响拖给猫
9. 音响拖给大勇
10. 音响拖给小雅
11. 音响拖给门后的阿强
12. 音响拖给电视里的王姐
13. 音响拖给墙里的老李`;
export const result = '从此，客厅改名奶奶舞厅。';
