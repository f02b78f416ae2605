/**
 * The level's texts: title, task, hint, the whole solution and the closing line.
 */
export const iconTitle = '十个孩子一个网';
export const level = '哄十个孩子放下手机，出门玩';
export const hint = '窗帘、冰箱、日历，都动一动。';
export const answer = `1. 风筝给孩子
2. 蛐蛐笼给孩子
3. 泡泡给孩子
4. 篮球给孩子
5. 青蛙给孩子
6. 袜子套上扫把，竹马给孩子
7. 点开冰箱上层，雪球给孩子
8. 点开冰箱下层，薄荷糖放进可乐
9. 可乐火箭给孩子
10. 点开窗帘，牙膏皮给货郎
11. 点日历，左右滑，翻一页`;
export const result = '网不卡了，爷爷上线了。';
