export const iconTitle = '这温泉有点凉';
export const level = '移动放大镜，找出十处造假';
export const hint = '看着温度计，不对劲就点下去。';
export const result = '热的只有老板的脸。';
