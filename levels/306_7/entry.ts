export const iconTitle = '爸爸长在沙发上';
export const level = '递对东西，让爸爸站起来';
export const hint = '柜子和饮水机里，还藏着三样。';
export const result = '跑了一圈，沙发想他了。';
