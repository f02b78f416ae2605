export const iconTitle = '妈妈去谈涨工资';
export const level = '左右滑，给妈妈配一身气场';
export const hint = '越像老板，越好开口。';
export const result = '工资涨了，零花钱没涨。';
