export const iconTitle = '这班座位谁排的';
export const level = '交换座位，让十个学生坐对';
export const hint = '看看他手里拿着什么，再看课桌。';
export const result = '刚坐好，下课了。';
