/**
 * Holds the level's texts: title, task, hint, answer and closing remark.
 */
export const iconTitle = '奶奶值得投资';
export const level = '两边各五张钞票，都花出去';
export const hint = '谁在干活，就先把钱给谁。';
/**
 * The controller splits the current level's answer at the line breaks before （最后）, so that heading
 * has to stay at the start of a line.
 */
export const answer = `（左边）
1. 四张给穿西装的
2. 一张给爸爸

（右边）
1. 五张给奶奶，等她回来
2. 两张给妈妈
3. 一张给房子
4. 一张给桌子
5. 一张给小狗

（最后）
1. 小狗拖给穿西装的`;
export const result = '合同只有旺财看过。';
