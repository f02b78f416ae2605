/**
 * Plain strings for the level: its title, instruction, hint and result.
 */
export const iconTitle = '影子先到了';
export const level = '给影子配上主人，再找线索';
export const hint = '两个答案都不对？看看什么在亮。';
export const result = '影子先回家了。';
