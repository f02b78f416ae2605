/**
 * Gives the level's title, its task, a hint, the ten answers and the closing line.
 */
export const iconTitle = '接新娘过十道门';
export const level = '看懂门上的画，给它想要的';
export const hint = '胸袋、领结、拼图锁，也能点。';
export const answer = `1. 钥匙拖到锁上
2. 新娘照片拖到锁上
3. 咪咪拖到锁上
4. 点胸袋里的照片
5. 手机拖到锁上
6. 点领结
7. 点拼图锁：右下往左，右上往下，左上往右
8. 隐形眼镜拖给新郎
9. 纱裙拖给新郎
10. 音响拖给新郎`;
export const result = '新娘一直跟在他后面。';
