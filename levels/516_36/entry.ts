export const iconTitle = '老师想当美人鱼';
export const level = '点开箱子，谁要就给谁';
export const hint = '谁还没有脚？谁在水里憋着气？';
export const answer = `1. 点箱子，一次出一样
2. 奶茶单给小雅
3. 手机给小雅
4. 船票给林老师
5. 麻辣烫给小雅
6. 跑鞋给小雅
7. 足球给小雅
8. 章鱼给林老师
9. 书给林老师
10. 海螺给林老师
11. 盆花给小雅
12. 鱼尾巴给林老师
13. 鱼缸给林老师`;
export const result = '全班都举手，其实就一位。';
