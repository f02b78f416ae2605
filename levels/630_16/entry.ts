export const iconTitle = '巫婆一回头';
export const level = '她回头就别动，想办法溜走';
export const hint = '先喂饱三只乌鸦，再拿钳子。';
export const result = '巫婆追出来：忘带雨伞了！';
