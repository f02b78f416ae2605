/**
 * Plain texts the player reads: title, task, hint and result.
 */
export const iconTitle = '我该叫他什么';
export const level = '看线索，把亲戚放进家谱';
export const hint = '先找名字出现最多的那位。';
export const result = '过年见面，还是叫错了。';
