/**
 * Holds the level's texts; the answer's steps are numbered like the town's spots.
 */
export const iconTitle = '遥控器去哪了';
export const level = '扫地机来之前，找出八样失物';
export const hint = '毛球用的家具，都是咱家丢的。';
export const answer = `1. 点毛球弹的遥控器
2. 点当沙发的假牙
3. 点当自行车的眼镜
4. 点挂在弹簧上的袜子
5. 点钟楼上的手表
6. 点当路灯的钥匙
7. 点当火箭的口红
8. 点当屋顶的作业本`;
export const result = '刚找回来，咪咪又推进去了。';
