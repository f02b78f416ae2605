/**
 * Supplies the level's title, task, hint, solution and result line as plain text.
 */
export const iconTitle = '爸爸牌天线';
export const level = '拿省下的一万块，把家重修一遍';
export const hint = '爸爸这根天线，放哪儿信号最好？';
export const answer = `1. 把大勇拖到窗外
2. 钞票拖给沙发
3. 钞票拖给吊灯
4. 钞票拖给美玲
5. 钞票拖给窗户
6. 钞票拖给墙洞
7. 钞票拖给门
8. 钞票拖给电视
9. 钞票拖给桌子
10. 钞票拖给挂钟
11. 钞票拖给花盆`;
export const result = '大勇还举着，没人告诉他。';
