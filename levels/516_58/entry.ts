export const iconTitle = '三百六十个瓶子';
export const level = '接瓶子，攒够爸爸的礼物';
export const hint = '手一松，门就白过了。';
export const result = '爸爸喝完水：又一个！';
