/**
 * Holds the player's texts as plain strings; the ten steps of answer follow the numbers in FEES.
 */
export const iconTitle = '一个喷嚏八千块';
export const level = '找出十处乱收费，砍掉账单';
export const hint = '拖一拖旺财，他肚子里有账。';
export const answer = `1. 点空椅子前的风扇
2. 点鱼缸里的专家
3. 点坐堂的刺猬
4. 点王姐的笑脸
5. 点总统套房的帘子，再点纸箱
6. 点药柜，再点水瓶
7. 拖动旺财，点肚子里的老鼠
8. 拖动旺财，点闹钟
9. 拖动旺财，点烤鸡
10. 拖动旺财，点鸭子`;
export const result = '旺财没病，今天该洗澡了。';
