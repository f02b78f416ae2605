/**
 * Holds the level's texts; after the chest, the answer follows the key order of gifts.
 */
export const iconTitle = '老师想当美人鱼';
export const level = '点开箱子，谁要就给谁';
export const hint = '谁还没有脚？谁在水里憋着气？';
export const answer = `1. 点箱子，一次出一样
2. 奶茶单给美人鱼
3. 手机给美人鱼
4. 船票给老师
5. 麻辣烫给美人鱼
6. 跑鞋给美人鱼
7. 足球给美人鱼
8. 章鱼给老师
9. 书给老师
10. 海螺给老师
11. 盆花给美人鱼
12. 鱼尾巴给老师
13. 鱼缸给老师`;
export const result = '全班都举手，其实就一位。';
