export const iconTitle = '沉住气大赛';
export const level = '滑向重的，让小雅待在水下';
export const hint = '会浮的都别碰，站中间也不行。';
export const result = '冠军还在水下，颁奖别催。';
