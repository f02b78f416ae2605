/**
 * Holds the level's title, task, hint, numbered solution and closing words as plain text.
 */
export const iconTitle = '爸爸今晚下厨';
export const level = '找出躲进菜堆里的十个人';
export const hint = '土豆在响，灯没开，冷库挂着门帘。';
export const answer = `1. 点蒜堆里的发髻
2. 点挂面里的白胡子
3. 点白菜里的绿脸
4. 点胡萝卜里的马尾
5. 点葡萄里的紫卷发
6. 点菠萝里的刺头
7. 点海带后面的妈妈
8. 点两下土豆筐，再点阿强
9. 拉一下灯绳，再点阿飘
10. 点两下冷库门帘，再点冰柜，最后点钱总`;
export const result = '爸爸尝了一口，也躲进去了。';
