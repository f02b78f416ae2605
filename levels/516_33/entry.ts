/**
 * Holds plain strings for the player: title, task, hint, numbered solution and closing line.
 */
export const iconTitle = '十八个王姐';
export const level = '用线索排除，找出真王姐';
export const hint = '锤子砸开活板，魔杖别再碰。';
export const answer = `1. “听说……”拖给王姐
2. 爆米花拖给王姐
3. 鸡蛋拖给王姐
4. 情书拖到火盆
5. 音响拖给王姐
6. 锤子拖到地上的活板
7. 魔术书拖给王姐
8. 点一只拖鞋
9. 点高帽子
10. 魔杖别碰`;
export const result = '第二天，鸽子搬了家。';
