export const iconTitle = '动物园有假货';
export const level = '左右拖，点出假扮的动物';
export const hint = '会看手机的，多半不是熊猫。';
export const result = '真熊猫请假了。';
