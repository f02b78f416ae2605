/**
 * Gives the level its texts; answer steps 7 to 10 don't follow the place numbers.
 */
export const iconTitle = '爷爷把星星摘了';
export const level = '翻遍十处，放回一亿颗星';
export const hint = '天上有灰点，就翻它正下面。';
export const answer = `1. 马桶吸拖到浴缸，点银河
2. 点锅盖，点汤
3. 点冰箱，再点星星
4. 点桌上的大饼
5. 点落地灯，再点灯泡
6. 点奶奶的浴帽，点头发
7. 点存钱罐
8. 点拖鞋
9. 点爷爷的大衣，点里衬
10. 点书架，锤子拖到墙，点洞`;
export const result = '月亮还挂着，他说那是吊灯。';
