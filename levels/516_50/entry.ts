/**
 * Gives the texts the player reads; the eight answers must agree with the trials.
 */
export const iconTitle = '真公主来应聘';
export const level = '拿东西试她俩，请走假公主';
export const hint = '真公主，什么都没见过。';
export const answer = `1. 遥控器给空调，点左边
2. 车票给公主，点右边
3. 奶茶给公主，点左边
4. 账单给公主，点左边
5. 手机给公主，点右边
6. 毛笔给公主，点左边
7. 点公主的袖子，点右边
8. 点公主的裙边，点右边`;
export const result = '镇上的国宝，洗了三遍。';
