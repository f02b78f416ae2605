/**
 * Holds the level's texts; the sides in `answer` repeat SIDES in order, so they change together.
 */
export const iconTitle = '周末别冒泡';
export const level = '滑向重的，待在水底别冒泡';
export const hint = '重的才压得住。个头大的，先看看牌子。';
export const answer = `1. 右滑：石头
2. 左滑：真烧饼
3. 右滑：大碗米饭
4. 右滑：保险柜
5. 左滑：小哑铃
6. 左滑：打印机
7. 右滑：铁锚
8. 右滑：砖头
9. 左滑：文件柜`;
export const result = '周一开会：谁都说没看见消息。';
