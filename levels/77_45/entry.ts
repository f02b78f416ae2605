export const iconTitle = '最懒的人得冠军';
export const level = '找出海滩上所有偷懒妙招';
export const hint = '脚没动、嘴在吃的，身边有机关。';
export const result = '冠军懒得来领奖。';
