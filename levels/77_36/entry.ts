/**
 * Holds what the player reads about the level; from step 3 on, the button, each step of the answer
 * is one ahead of its find number.
 */
export const iconTitle = '书包里有个爸爸';
export const level = '按下红按钮，找出八样违禁品';
export const hint = '活的、冒火的、带电的，都不让进。';
export const answer = `1. 点雨伞桶里的大鹅
2. 点会摇尾巴的书包
3. 按红按钮
4. 点书包里写作业的爸爸
5. 点书包里的火锅
6. 点书包里的电脑
7. 点书包里的母鸡
8. 点林老师风衣里的音响
9. 点老钱大衣里的烤肠摊`;
export const result = '十个书包，没有一本书。';
