export const iconTitle = '拉面师傅会飞天';
export const level = '佐料到黄面条，点同色按钮';
export const result = '炒饭马上来，他先跳一段。';
export const answer = '';
