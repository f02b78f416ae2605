/**
 * Holds the texts that present the level: title, task, hint, answer and result.
 */
export const iconTitle = '年兽今晚要来';
export const level = '花掉八张压岁钱，守住屋子';
export const hint = '它怕红怕响怕火，不怕新衣服。';
export const answer = `1. 木板拖到门上
2. 锤子拖到松动的地板
3. 花一张贴门神
4. 花一张补地板
5. 花一张贴窗花
6. 花一张打扮咪咪
7. 花一张点炉子
8. 花一张堵老鼠洞
9. 花一张铺红毯
10. 花一张下饺子`;
export const result = '年兽来拜年，红包刚花光。';
