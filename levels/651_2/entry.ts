/**
 * Holds the level's texts; the sides in `answer` follow the order of `plates` in rescue.ts.
 */
export const iconTitle = '雪人去了沙漠';
export const level = '推着雪人跑，接冰的，躲热的';
export const hint = '王姐的法子治感冒行，治雪人不行。';
export const answer = `1. 按住病床左右拖，接冰块和雪花
2. 第一块，站右边：冰棍
3. 第二块，站左边：电扇
4. 第三块，站右边：冰袋
5. 第四块，站右边：打伞
6. 第五块，站左边：冰柜
7. 第六块，站右边：下雪`;
export const result = '雪人说：明年想去火山。';
