/**
 * Gives the level's title, task, hint, thirteen solution steps and closing line as plain strings.
 */
export const iconTitle = '床底妖怪求救';
export const level = '找出女儿房里的十处怪事';
export const hint = '两个答案都不行？点响着的手机。';
export const answer = `1. 点房门
2. 点墙上的海报
3. 点地上的茶杯
4. 点枕头，再点它下面的口红
5. 点被子，再点它下面的辫子
6. 点床边的纸巾盒
7. 点茶桌
8. 点妖怪头上的辫子
9. 点零分考卷
10. 点排队的玩具熊
11. 点关着的小灯
12. 点手机，再点弹出的小广告
13. 点中间的按钮`;
export const result = '妖怪毕业了，小红花三朵。';
