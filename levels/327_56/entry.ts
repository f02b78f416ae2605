/**
 * Holds the player's texts for this level as plain strings: title, task, hint, full solution and
 * closing line.
 */
export const iconTitle = '今晚我是文物';
export const level = '照门上的图扮好，再开门';
export const hint = '点门上的图，看看真文物长啥样。';
export const answer = `（一号厅）
1. 地上的厕纸给小满
2. 点柜门
3. 柜里的厕纸给小满
4. 点盆栽
5. 盆栽后的厕纸给小满
6. 条纹毛巾给小满
7. 点开门
（二号厅）
1. 花盆给大勇
2. 泥桶给大勇
3. 点开门
（三号厅）
1. 剪刀给老钱
2. 恐龙衣给老钱
3. 点松动的地砖
4. 大牙给老钱
5. 点开门`;
export const result = '住宿省三百八，厕纸花四百。';
