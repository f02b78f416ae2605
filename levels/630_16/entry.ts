/**
 * Supplies the level's texts as plain strings; the answer holds ten numbered steps, one per line.
 */
export const iconTitle = '巫婆一回头';
export const level = '她写黑板时动手，回头就停';
export const hint = '三只乌鸦喂饱了，再用钳子。';
export const answer = `1. 点右边的纸条，看规则
2. 钥匙拖到保险箱
3. 点冰箱，里面有火腿
4. 鸟食、火腿、蛋糕喂三只乌鸦
5. 钳子拖到爸爸的链子
6. 把窗户往上推开
7. 打火机拖到稻草人
8. 美工刀拖到腿上的作业
9. 点放学
10. 她回头时，手别碰屏幕`;
export const result = '逃出来了，作业追出来了。';
