export const iconTitle = '老鼠来借钱';
export const level = '把钱花出去，先帮最小的客人';
export const hint = '墙角有人一直在搓手。';
export const result = '利息是一粒花生。';
export const energy = 0;
