/**
 * Holds the level's texts; the answer follows the numbers of the things in props.tsx.
 */
export const iconTitle = '十个人都迟到了';
export const level = '拖道具，帮十个人溜进教室';
export const hint = '道具给排第一的。先后随你，样样都行。';
export const answer = `1. 云朵拖给排第一的
2. 照相机拖给下一个
3. 花盆拖给下一个
4. 垃圾桶拖给下一个
5. 水管拖给下一个
6. 飞碟拖给下一个
7. 红披风拖给下一个
8. 作业本拖给下一个
9. 电话拖给下一个
10. 怀表拖给最后一个`;
export const result = '进去才知道，是体育课。';
