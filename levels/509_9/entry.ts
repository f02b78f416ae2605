/**
 * Holds the texts around the puzzle, from its title to a thirteen-step answer and the outcome.
 */
export const iconTitle = '十块钱的豪宅';
export const level = '花十张钞票，把小区变豪宅';
export const hint = '有三样还得动手：帽子、气球、金漆。';
export const answer = `1. 钞票拖到小路
2. 钞票拖到大门牌
3. 钞票拖到三轮车
4. 钞票拖到墙上
5. 钞票拖到路坑
6. 钞票拖到纸箱
7. 螺旋桨帽拖给保安
8. 钞票拖到垃圾堆
9. 气球拖到大礼盒
10. 钞票拖到水池
11. 金漆拖给爸爸
12. 钞票拖给猫
13. 钞票拖到楼门`;
export const result = '老同学到了：他住隔壁楼。';
