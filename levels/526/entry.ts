/**
 * Plain texts that name and describe the level; nothing runs here.
 */
export const iconTitle = '别在猫身上盖楼';
export const level = '往猫星球上盖楼，看她变脸';
export const hint = '无';
export const answer = '无';
export const result = '她还是猫，不是地皮。';
