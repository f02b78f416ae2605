export const iconTitle = '神灯只剩三个愿';
export const level = '擦神灯许愿，再找出漏洞';
export const hint = '愿望太大，总有一角露出来。';
export const result = '第四个愿望要收费。';
