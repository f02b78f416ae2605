/**
 * Holds the level's texts for the player as plain strings, the answer as seven lines.
 */
export const iconTitle = '睡美人叫不醒';
export const level = '想尽办法，把睡美人叫醒';
export const hint = '会响的、会冷的、会臭的，都试试。';
export const hint1 = '七招用完，把传单拿给画里的王子。';
export const answer = `1. 水枪拖到奶奶身上
2. 点电话，再点吊灯
3. 臭袜子拖到豆腐上，豆腐给奶奶
4. 往左：锤子拖到石鸡上，羽毛给奶奶
5. 遥控器拖到空调上
6. 往右：小锤拖到铜锣上
7. 玻璃罩没了，传单拖到画上`;
export const result = '吻叫不醒的人，半价能叫醒。';
