/**
 * Holds the level's texts: title, instruction, result line and answer.
 */
export const iconTitle = '拉面师傅会飞天';
export const level = '佐料到黄面条，点同色按钮';
export const result = '客人点的炒饭，师傅还没学会。';
export const answer = '';
