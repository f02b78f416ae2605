export const iconTitle = '给老屋倒个带';
export const level = '拖时钟，让十样东西回到从前';
export const hint = '门后面还有一样，先开门。';
export const result = '连灰尘都是新的。';
