/**
 * Holds the level's texts; the ten answers keep the order and owners of gifts.ts.
 */
export const iconTitle = '滑板是奶奶的';
export const level = '十件行李，谁的还给谁';
export const hint = '东西一动，看谁的眼睛跟着走。';
export const answer = `1. 泡脚桶给姐姐
2. 滑板给奶奶
3. 耳机给奶奶
4. 保温杯给姐姐
5. 火箭给奶奶
6. 鸟笼给姐姐
7. 毛线给姐姐
8. 游戏机给奶奶
9. 棉袄给姐姐
10. 电吉他给奶奶`;
export const result = '第十一件是作业，没人肯认。';
