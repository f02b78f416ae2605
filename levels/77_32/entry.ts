export const iconTitle = '这桌没人认识他';
export const level = '找出混进婚礼吃席的人';
export const hint = '自带饭盒的，先看看。';
export const result = '新郎也是第一次来。';
