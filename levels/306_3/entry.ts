/**
 * Gives the player-facing texts of the chicken hunt, from the task to the closing line.
 */
export const iconTitle = '烤鸡失踪案';
export const level = '找齐线索，查出烤鸡去哪了';
export const hint = '湿的、缺了的、带鸡毛的，都可疑。';
export const answer = `1. 厨房：点粉笔鸡
2. 点开烤箱，再点小板凳
3. 点三个湿脚印
4. 点空着的毛巾杆
5. 点切过的黄瓜
6. 点盖被子的蛋，再点右边的门
7. 浴室：点镜子，点体重秤
8. 点洗衣篮，再点绳子
9. 点小拖鞋，点收音机，点指甲油
10. 点浴帘
11. 点泡澡的鸡，再点铃铛`;
export const result = '鸡没丢，她在泡澡。全家吃黄瓜。';
