export const iconTitle = '推销员堵在门口';
export const level = '凑齐七块门板，把他挡外面';
export const hint = '两样东西碰一碰，门板就有了。';
export const result = '他开始推销门。';
export const energy = 2;
