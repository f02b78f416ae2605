/**
 * Holds the level's texts: title, goal, hint, solution steps and result.
 */
export const iconTitle = '老师考了250分';
export const level = '接书本，躲手机，冲上750分';
export const hint = '刚开始最险：先躲手机，再接书。';
export const answer = `1. 按住老师左右拖，先躲手机
2. 课本每本加20分
3. 牌子来了，站到蓝的那边
4. 两块都不加分？站到“x1”，不亏
5. 到750分就赢，低于250就输`;
export const result = '豆豆给老师报了奥数班。';
