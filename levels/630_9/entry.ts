export const iconTitle = '下班得靠搬墙';
export const level = '搬东西挡住阿强，溜到门口';
export const hint = '会响会闪的别碰，柜里有头盔。';
export const result = '出来了，工牌还在桌上。';
