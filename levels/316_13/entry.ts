/**
 * Plain strings that announce the level, hint at it, solve it and close it.
 */
export const iconTitle = '出租车要起飞';
export const level = '扔掉十样重物，跑到240就飞';
export const hint = '后备箱里，还藏着一样。';
export const answer = `1. 点翅膀上的手提包
2. 点钱总枕着的钱袋
3. 点车窗上的平安挂件
4. 点车头的旺财
5. 点天线上的小旗
6. 点钱总的帽子
7. 点车顶的大行李
8. 点车顶的备胎
9. 点翅膀另一头的皮箱
10. 点后备箱盖，再点哑铃`;
export const result = '飞起来了，计价器飞得更高。';
