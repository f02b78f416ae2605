/**
 * Holds the texts that go with the level, from title to ending.
 */
export const iconTitle = '太后溜出去吃面';
export const level = '左右滑，把太后扮成路人';
export const hint = '会闪的、会响的，一样也别留。';
/**
 * Sides and clothes follow the rows of choices in steps.tsx.
 */
export const answer = `1. 左滑：粗布衣
2. 右滑：旧布鞋
3. 左滑：大蒜串
4. 右滑：麻花辫
5. 右滑：锅底灰
6. 左滑：竹斗笠
7. 左滑：棉手套`;
export const result = '第二天早膳，母子俩都不饿。';
