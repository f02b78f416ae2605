export const iconTitle = '压岁钱去哪了';
export const level = '翻箱倒柜，找回2000块';
export const hint = '找到锤子，罐子就不难了。';
export const result = '妈妈说：先替你存着。';
