export const iconTitle = '吹牛不如吹小强';
export const level = '递对道具，帮奶奶把小强吹走';
export const hint = '让嘴忙着嚼的，先别递。';
export const result = '冠军奖杯里，坐着小强。';
