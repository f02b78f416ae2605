/**
 * Holds the level's texts: title, task, hint, the solution in order, and the result.
 */
export const iconTitle = '冷宫真的很冷';
export const level = '吓走十只鬼，别吵醒小雅';
export const hint = '掀开地毯，再点点墙上的喇叭。';
export const answer = `1. 会走的假牙拖给鬼
2. 吹风机拖给鬼
3. 扫地机拖给鬼
4. 手机拖给鬼
5. 体重秤拖给鬼
6. 手电筒拖给鬼
7. 点一下墙上的喇叭
8. 路由器拖给鬼
9. 遥控器拖给电视
10. 掀开地毯，账单拖给鬼
11. 闹钟千万别碰`;
export const result = '第二晚，鬼排队来借吹风机。';
