export const iconTitle = '谁坐了我的位子';
export const level = '按桌牌换座，让八个人坐对';
export const hint = '有一位不肯动，先给她戴口罩。';
export const result = '坐好了，会议改线上。';
