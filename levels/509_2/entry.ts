/**
 * Holds what the player reads about the level; its answer moves the picture left after six bowls.
 */
export const iconTitle = '海盗吃霸王餐';
export const level = '用船上的东西，还清十碗面';
export const hint = '往左拖一拖，船头也有东西能抵。';
export const answer = `1. 空碗拖到大炮
2. 空碗拖到船舵
3. 空碗拖到骷髅旗
4. 空碗拖给幽灵
5. 空碗拖到宝箱
6. 空碗拖给鹦鹉
7. 向左拖动画面
8. 空碗拖到缆绳
9. 空碗拖给海盗
10. 空碗拖到铁锚
11. 空碗拖到藏宝图`;
export const result = '还清了。船长又点了一碗。';
