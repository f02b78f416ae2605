/**
 * Gives the level's texts; the numbered answer has to agree with the pairings in changes.ts.
 */
export const iconTitle = '妈妈也当过小孩';
export const level = '玩具配从前糖，工具配以后糖';
export const hint = '别让妈妈碰到电话，她会去上班。';
export const answer = `1. 从前糖给妈妈
2. 从前糖给爸爸
3. 从前糖给大鹅
4. 以后糖给小满
5. 以后糖给房子
6. 以后糖给栅栏
7. 向左拖动画面
8. 从前糖给田地
9. 从前糖给小河
10. 以后糖给自行车
11. 以后糖给大山
12. 以后糖给小路
13. 点一下棚屋门
14. 以后糖给桌椅`;
export const result = '妈妈说：再玩五分钟！';
