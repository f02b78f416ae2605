/**
 * Holds the level's texts as plain constants, without any logic.
 */
export const iconTitle = '师傅，剪个头';
export const level = '看看头上是什么，点对名字';
export const hint = '';
export const answer = '';
export const result = '师傅自己的头，谁也不让碰。';
