export const iconTitle = '捉迷藏躲水里';
export const level = '滑向沉的东西，别浮上来';
export const hint = '念一念名字，哪个听着更重？';
export const result = '豆豆找不到，回家吃饭了。';
