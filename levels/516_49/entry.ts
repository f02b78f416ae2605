export const iconTitle = '两个都喊冤枉';
export const level = '用道具试探，点出偷吃月饼的';
export const hint = '嘴会骗人，肚子不会。';
export const result = '最后一块，是老师吃的。';
