/**
 * Texts for the player; the answer lists its steps in an order that controller.ts accepts.
 */
export const iconTitle = '爷爷是辆老爷车';
export const level = '十样东西，把老爷车打扮好';
export const hint = '先打气、充电，再洗澡，最后打蜡。';
export const answer = `1. 电瓶拖给老爷车
2. 打气筒拖给老爷车
3. 把车拖进洗车房
4. 点开抽屉，车蜡拖给车
5. 点开柜门，油漆拖给车
6. 点开卷帘，领结拖给车
7. 银色格栅拖给老爷车
8. 剪刀拖给老爷车
9. 车轮盖拖给老爷车
10. 抹布拖给老爷车`;
export const result = '加了一块钱油，剩下靠推。';
