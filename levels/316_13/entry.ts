export const iconTitle = '爸爸的车跑不动';
export const level = '扔掉十样累赘，让车飞起来';
export const hint = '车里车外，越舍不得的越沉。';
export const result = '车飞快，爸爸在后面追。';
