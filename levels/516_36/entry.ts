export const iconTitle = '这箱东西归谁';
export const level = '从箱里拿东西，分给对的人';
export const hint = '不肯收的会变脸，换个人递。';
export const result = '箱子空了，都想要箱子。';
