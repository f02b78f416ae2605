export const iconTitle = '今晚一个人睡';
export const level = '花八枚硬币，把房间变安全';
export const hint = '能进来的地方，一处也别漏。';
export const result = '安全了，自己也出不去。';
