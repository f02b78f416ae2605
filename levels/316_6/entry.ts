/**
 * The level's texts; the answers are numbered like the cases, 1 to 8.
 */
export const iconTitle = '地铁八大怪';
export const level = '找出车厢里八个不像话的乘客';
export const hint = '谁把车厢当成自己家了？';
export const answer = `1. 点吊在拉环上的豆豆
2. 点拉环上晾着的袜子
3. 点坐在座位上的白菜
4. 点钱总的火锅
5. 点对着手机喊的王姐
6. 点伸手挡门的僵僵
7. 点坐沙发的大勇
8. 点阿强的光脚`;
export const result = '第九个是谁？老李嘴上有油。';
