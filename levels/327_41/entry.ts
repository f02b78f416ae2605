export const iconTitle = '十个人赖床';
export const level = '拿闹钟叫醒十个赖床的人';
export const hint = '厕所、柜子、地板下，也有人睡。';
export const result = '全醒了，闹钟睡着了。';
