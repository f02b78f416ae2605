export const iconTitle = '这人不像他自己';
export const level = '对照资料找五处不对，再决定';
export const hint = '听他怎么解释，圆得上才放行。';
export const result = '放进来的，是来查岗的。';
