/**
 * Holds the texts around the level; the answer's eleven steps are ten finds and one door.
 */
export const iconTitle = '古画混进了手机';
export const level = '找出画里十样现代东西';
export const hint = '点圆窗能进茶馆。古人不插电。';
export const answer = `1. 点桥上的自拍杆
2. 点柳树上的监控
3. 点酒楼前的红绿灯
4. 点马背上的奶茶
5. 点云里的缆车
6. 点塔尖的天线
7. 点圆窗，走进茶馆
8. 点矮桌上的电子琴
9. 点桌下的电扇
10. 点香炉旁的路由器
11. 点驮着猫的扫地机`;
export const result = '盖了十个假，涨了十倍价。';
