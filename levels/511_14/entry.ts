export const iconTitle = '老宅里谁在眨眼';
export const level = '两间屋子，找出十处不对劲';
export const hint = '那幅画脏得奇怪，擦一擦。';
export const result = '眨眼的是管家，熬夜了。';
