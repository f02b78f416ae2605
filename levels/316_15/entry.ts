/**
 * Holds the level's texts: title, task, hint, the ten steps in order and the closing words.
 */
export const iconTitle = '十个灰姑娘';
export const level = '拖道具，让十位灰姑娘进舞会';
export const hint = '海报、假发、牛奶，是给保安的。';
export const answer = `1. 贵宾卡给排头的姑娘
2. 大蒜给排头的姑娘
3. 蓝头盔给排头的姑娘
4. 恐龙服给排头的姑娘
5. 海报给保安
6. 石头给排头的姑娘
7. 水枪给排头的姑娘
8. 假发给保安
9. 手机给排头的姑娘
10. 牛奶给保安`;
export const result = '王子跑了，只留下一只鞋。';
