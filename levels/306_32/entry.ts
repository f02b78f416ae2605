/**
 * Holds the level's texts; the answer lists its steps in playing order.
 */
export const iconTitle = '给锦鲤挠痒痒';
export const level = '找出漏水，挠锦鲤，许三个愿';
export const hint = '手指在鱼肚皮上来回挠，再松开。';
export const answer = `1. 点土豆、脚趾、茶壶、补丁
2. 点“别拔”的塞子，再点水草包
3. 挠锦鲤，选一个愿望
4. 再挠一次，再选一个
5. 点胡须、雨伞、皮箱、倒影
6. 第三次挠，点“全还给他”
7. 点龙王落下的四样东西`;
export const result = '第四个愿望，十块。';
