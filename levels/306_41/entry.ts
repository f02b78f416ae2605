/**
 * Holds the level's texts; the ten lines of `answer` follow the spot numbers.
 */
export const iconTitle = '周一早上涨潮了';
export const level = '左右滑，找出他哭的十个原因';
export const hint = '灰色里有颜色的，点点看。';
export const answer = `1. 点他脚边的皮鞋
2. 点露出钳子的行李箱
3. 点插吸管的椰子
4. 点长椅上的明信片
5. 点公文包里的闹钟
6. 点跑动的灯牌
7. 点亮着的手机
8. 点海滩海报
9. 点挂在泳圈上的绳子，再点卡片
10. 点柱子上的日历`;
export const result = '哭完了。明天才星期二。';
