/**
 * Holds the plain texts of the level, from its title to the closing line.
 */
export const iconTitle = '专家别猜了';
export const level = '拖时钟，看文物原来是啥';
export const hint = '石门后面还有一件，先敲敲门。';
export const answer = `1. 时钟拖到祭天图
2. 时钟拖到黄金面具
3. 时钟拖到镇国神鼎
4. 时钟拖到守墓武士
5. 时钟拖到上古神兽
6. 时钟拖到王者权杖
7. 点石门，时钟拖到天子宝座
8. 时钟拖到天书
9. 时钟拖到远程兵器
10. 时钟拖到千古遗诏`;
export const result = '天子等纸，等了三千年。';
