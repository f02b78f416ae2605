export const iconTitle = '十个人都迟到了';
export const level = '用道具帮同学溜进教室';
export const hint = '想想林老师最爱什么、最怕什么。';
export const result = '进去才知道，是体育课。';
