/**
 * The level's texts; the answer's seven swipes match the sides in steps.
 */
export const iconTitle = '妈妈去谈涨工资';
export const level = '左右滑，让妈妈像个老板';
export const hint = '越像老板，越好开口。最后别进错门。';
export const answer = `1. 右滑：西装
2. 左滑：金光
3. 右滑：皮鞋
4. 右滑：公文包
5. 左滑：小胡子
6. 左滑：大背头
7. 右滑：金色的门`;
export const result = '工资涨了，胡子还舍不得撕。';
