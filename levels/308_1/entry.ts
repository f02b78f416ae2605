export const iconTitle = '十楼到一楼的路';
export const level = '找东西修好电梯，走到一楼';
export const hint = '灯亮以后，有人站着的楼梯别走。';
export const hint1 = '两半纸条拼起来，就是按钮的顺序。';
export const result = '物业：电梯明天就修。';
