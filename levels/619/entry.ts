/**
 * Holds the level's wording as plain strings, from title to closing line.
 */
export const iconTitle = '谁在冒充熊猫';
export const level = '找五处不对，说得通才放行';
export const hint = '漏馅的是人，漏毛的才是熊猫。';
export const answer = `1. 点开档案，对照本人
2. 点齐五处不对
3. 饭团掉色，驱逐
4. 年糕墨镜先摘，驱逐
5. 汤圆句句有证据，放行`;
export const result = '汤圆到岗，三秒就睡着了。';
