export const iconTitle = '妈妈的口头禅';
export const level = '在字格里划出妈妈的八句话';
export const hint = '先找“你”字，她一开口就是它。';
export const result = '第九句来了：吃饭！';
