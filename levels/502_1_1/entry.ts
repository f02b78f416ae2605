/**
 * Exports the level's texts as plain strings: title, task, hint, solution and result.
 */
export const iconTitle = '电梯多了一个人';
export const level = '每次开门，找出五处不对劲';
export const hint = '话多的别让进，问日子的跟着走。';
export const answer = `1. 点往下的按钮
2. 找出阿飘的五处
3. 找出王姐的五处
4. 点“不让她进”
5. 找出新娘的五处
6. 点“跟她走”
7. 点“闭上眼”`;
export const result = '为了明年，他定了一百个闹钟。';
