/**
 * Texts about the level: title, task, hint, solution and closing line.
 */
export const iconTitle = '出门落了个人';
export const level = '帮小满收拾，一个也别落下';
export const hint = '太空里用得上的才带。数到一的时候，看看右下角。';
export const answer = `1. 右滑：太空服
2. 左滑：太空靴
3. 左滑：头盔
4. 右滑：小旗子
5. 左滑：无线耳机
6. 左滑：牙膏饭
7. 右滑：氧气瓶
8. 把奶奶拖到小满背上
9. 左滑：点火按钮`;
export const result = '等饭落下来，又饿了一遍。';
