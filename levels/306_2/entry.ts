export const iconTitle = '看个感冒八千块';
export const level = '找出十处荒唐，把账单砍下来';
export const hint = 'X光下面，藏着几样东西。';
export const result = '最后一项呼吸费，免了。';
