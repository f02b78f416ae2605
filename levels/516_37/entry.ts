/**
 * Texts of the level: its title, goal, hint, ten-step answer and closing line.
 */
export const iconTitle = '麻烦开下门';
export const level = '一门一把工具，连开十道门';
export const hint = '没工具的门用脚踢，最后翻翻岗亭。';
export const answer = `1. 钥匙拖到大锁
2. 锤子拖到玻璃门
3. 吸尘器拖到充气保安
4. 剪刀拖到红绸
5. 拉链头拖到画布门
6. 打火机拖到冰门
7. 门卡拖到闸机
8. 肥皂泡拖到胶带门
9. 把腿拉长，踢自动门
10. 点窗帘，点灯，炸药拖到铁门`;
export const result = '面还热着，门没了。';
