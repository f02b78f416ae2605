export const iconTitle = '再穿一件就走';
export const level = '躲开棉袄，把衣服减到100斤';
export const hint = '带乘号的棉袄最沉，千万别接。';
export const result = '刚脱完，秋裤又来了。';
