/**
 * Holds the texts that present the level: title, task, hint, solution and result.
 */
export const iconTitle = '这班座位谁排的';
export const level = '看手里的东西，拖家长换座位';
export const hint = '手里的和桌上的，本来就是一对。';
/**
 * The same seven moves in the same order as in the test; the other three parents reach their desks
 * by being swapped.
 */
export const answer = `1. 大勇（枕头）拖到被子那桌
2. 王姐（瓜子）拖到电话那桌
3. 桂香（铅笔）拖到书堆那桌
4. 老李（筷子）拖到蒸笼那桌
5. 小雅（相机）拖到鲜花那桌
6. 老钱（算盘）拖到硬币那桌
7. 钱总（话筒）拖到音响那桌`;
export const result = '刚坐好，孩子来接了。';
