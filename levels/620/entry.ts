/**
 * Holds the level's wording: title, task, hint, numbered solution and closing line.
 */
export const iconTitle = '乱成一座美术馆';
export const level = '贴好九张展签，再给房东开门';
export const hint = '门上那张最后贴。柜子鼓鼓的，点开看看。';
export const answer = `1. 点开柜子
2. 展签拖到柜子里
3. 展签拖到衣服山
4. 展签拖到漏雨的桶
5. 展签拖到冰箱
6. 展签拖到电线团
7. 展签拖到僵僵
8. 展签拖到糊锅
9. 展签拖到袜子
10. 展签拖到脏碗
11. 最后一张贴门上`;
export const result = '袜子卖了，另一只加价。';
