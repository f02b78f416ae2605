export const iconTitle = '电梯多了一个人';
export const level = '每次开门，找出五处不对劲';
export const hint = '第一次别答应，第二次别怕。';
export const result = '他只是够不着按钮。';
