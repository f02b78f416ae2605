/**
 * Holds the level's texts: title, task, hint, walkthrough and closing line.
 */
export const iconTitle = '雪球里的老两口';
export const level = '把时间和零花钱，分给大家';
export const hint = '打哈欠的缺时间，伸碗的缺钱。';
export const answer = `1. 闹钟拖给爷爷，他不要
2. 闹钟拖给奶奶
3. 闹钟拖给房子和草席
4. 硬币拖给老鼠洞、饭碗、母猪
5. 硬币拖给火堆、茅房、爷爷
6. 硬币拖给到处跑的小强`;
export const result = '钱攒够了，人家不卖了。';
