export const iconTitle = '八份假礼物';
export const level = '用工具验礼物，点出糊弄的人';
export const hint = '锤子留到最后一份再用。';
export const result = '最真的是蛋糕，没了。';
