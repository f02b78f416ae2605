/**
 * Holds the level's texts: its titles, hint, solution and closing line.
 */
export const iconTitle = '吹牛不如吹小强';
export const level = '递对东西，帮奶奶吹跑小强';
export const hint = '粘牙的别递，嘴一粘就吹不动。';
/**
 * Steps 1 to 7 name the things 0, 1, 2, 3, 5, 6 and 8; the last names 4 and 7, whose reaction is
 * the loss.
 */
export const answer = `1. 辣椒拖给奶奶
2. 气球拖给奶奶
3. 扇子拖给奶奶
4. 电费单拖给奶奶
5. 大蒜拖给奶奶
6. 小号拖给奶奶
7. 吹风机拖给奶奶
8. 蜂蜜和棒棒糖别碰`;
export const result = '阿强吹了一晚，吹成了房东。';
