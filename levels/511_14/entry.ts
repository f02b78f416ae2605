export const iconTitle = '这房子闹人';
export const level = '找出十处活人的痕迹';
export const hint = '越干净、越暖和，越吓人。';
/** The panel shows one room at a time. */
export const answer = `【大厅】
1. 点一闪一闪的灯
2. 点热奶茶
3. 点扫地机器人
4. 点开着的花
5. 点购物袋、报纸，再点一下
【卧室】
1. 撕三张催费单，点窗外
2. 抹布拖到脏画，擦净再点
3. 点铺了电热毯的棺材
4. 点闹钟
5. 点课程表`;
export const result = '小满以为是爸妈，道了晚安。';
