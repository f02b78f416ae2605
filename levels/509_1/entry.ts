export const iconTitle = '全家凑张火箭票';
export const level = '把缴费单贴给能换钱的东西';
export const hint = '左右拖，窗户后面还有一样。';
export const result = '小满上天，爸爸睡地板。';
