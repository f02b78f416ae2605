export const iconTitle = '小满要考第一';
export const level = '接书本躲手机，冲上750分';
export const hint = '乘号最大方，除号最小气。';
export const result = '手机说：我也有功劳。';
