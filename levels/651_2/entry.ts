export const iconTitle = '旺财吞了遥控器';
export const level = '推着病床跑，接住好运气';
export const hint = '听医生的牌子，别听王姐的。';
export const result = '旺财好了，按肚子能换台。';
