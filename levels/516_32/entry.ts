export const iconTitle = '两个都说是我的';
export const level = '十件东西，各还各的主人';
export const hint = '东西一动，看谁的眼睛跟着走。';
export const result = '第十一件，没人肯认。';
