export const iconTitle = '大姨给的两条路';
export const level = '拖着小雅走，替她选喜欢的';
export const hint = '最后两位都不想选？往上看看。';
export const result = '第三条路，大姨没说过。';
