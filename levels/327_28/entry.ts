export const iconTitle = '海洋馆第一天';
export const level = '先找到规则，再动手干活';
export const hint = '前辈说的和纸上写的，信纸上的。';
export const result = '转正了，前辈请客吃鱼。';
export const energy = 0;
