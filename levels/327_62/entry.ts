export const iconTitle = '给小时候的我';
export const level = '把八张钞票花在儿时愿望上';
export const hint = '补习班和作业本，可不算愿望。';
export const result = '糖吃完了，我长大了。';
