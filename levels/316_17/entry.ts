/**
 * Holds the level's texts: title, task, hint, the solution step by step and the outcome.
 */
export const iconTitle = '您的面马上好';
export const level = '拖时钟催菜，再开厨房的门';
export const hint = '客人自己也能催，催完敲厨房门。';
export const answer = `1. 时钟拖到麦粒
2. 时钟拖到鸡蛋
3. 时钟拖到泥巴
4. 时钟拖到竹笋
5. 时钟拖到小葱
6. 时钟拖到三块砖
7. 时钟拖到水坑
8. 时钟拖到小猫
9. 时钟拖到蚕
10. 时钟拖到钱总
11. 点厨房的门`;
export const result = '面坨了，重做得等孙子。';
