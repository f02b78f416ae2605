/**
 * Holds the player's texts in Chinese: title, task, hint, ordered solution and closing line.
 */
export const iconTitle = '把乌云逗哭';
export const level = '左右滑，递对东西让乌云下雨';
export const hint = '柜子和饮水机能打开。会吹风的别碰。';
export const answer = `1. 手机给乌云，三集全打开，点开播
2. 大海的画给乌云
3. 呼啦圈、跳绳、哑铃都给他
4. 洋葱给乌云
5. 点开上柜，紧身衣给他
6. 点开下柜，棉被给他
7. 点开饮水机，姜茶给他
8. 把乌云拖到门口去晨跑`;
export const result = '白菜喝饱了，爷爷在划船。';
