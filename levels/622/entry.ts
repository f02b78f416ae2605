/**
 * Describes the level as constants; in the answer, step 4 alone yields two boards.
 */
export const iconTitle = '卖冰箱的上雪山了';
export const level = '凑齐七块板，堵住推销员';
export const hint = '这儿什么都能冻成板：毛巾泼水，袜子脱下来。';
export const answer = `1. 水壶拖到毛巾上
2. 胡椒拖给爷爷
3. 手套拖给雪怪
4. 锤子拖到桌子，再拖到雪橇
5. 点一下电话
6. 把爷爷的袜子拖下来
7. 七块板，全拖到门洞里`;
export const result = '门关严了，她开始卖门。';
export const energy = 2;
