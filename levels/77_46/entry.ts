/**
 * Holds the level's words: title, task, two hints, the solution in steps, and a closing line.
 */
export const iconTitle = '车上真没大象';
export const level = '查票前，藏好八只动物';
export const hint = '左右还有包厢，东西都能拉一拉。';
export const hint1 = '推车往右推，箱盖往上掀。';
export const answer = `1. 中间：点掉占座的帽子
2. 中间：被子拖到上铺
3. 中间：帘子、窗帘各点一下
4. 左边：点一下灯
5. 左边：箱盖上划，推车右划
6. 右边：推拉门往右划
7. 右边：钥匙拖到柜子
8. 动物拖进空位，一处一只`;
export const result = '列车员坐着大象，写完了报告。';
