export const iconTitle = '老小区突然豪华';
export const level = '花掉十张钞票，让小区变样';
export const hint = '买回来还得装，工具在旁边。';
export const result = '老李的岗亭装了喷泉。';
