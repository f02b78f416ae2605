/**
 * Holds the level's texts: title, task, hint and closing remark.
 */
export const iconTitle = '妖怪宿舍大检查';
export const level = '帮妖怪扮成人，别被看穿';
export const hint = '有一间本来就是人，别乱动。';
export const result = '检查员也夹着尾巴。';
