export const iconTitle = '后视镜看见了';
export const level = '记住路上的线索，小心回答';
export const hint = '问你记不记得的人，先看看他。';
export const result = '第二天，全城都记得了。';
