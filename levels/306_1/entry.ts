/**
 * Exports four Chinese texts for the level: title, task, hint and outcome.
 */
export const iconTitle = '鬼屋直播翻车了';
export const level = '用锤子和放大镜，找十处穿帮';
export const hint = '有鬼的地方，就有电线。';
export const result = '阿飘涨粉十万。';
