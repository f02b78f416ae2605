/**
 * Title, task, two hints, the solution in eight steps and the closing words.
 */
export const iconTitle = '大风刮走了秋裤';
export const level = '找回被风刮走的八件衣物';
export const hint = '天窗和水桶里有人，点一下。';
export const hint1 = '玉米给鸽子，扫帚捅烟囱。';
export const answer = `1. 点烟囱上跳舞的秋裤
2. 点阿飘身边的床单
3. 点豆豆的披风
4. 点天线上的手套
5. 点天窗，再点窗帘
6. 点水桶，再点浴巾
7. 玉米拖给鸽子，再点毛线帽
8. 扫帚拖到烟囱，再点袜子`;
export const result = '衣服找回来了，奶奶刮走了。';
