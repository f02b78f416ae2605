export const iconTitle = '这桌没人认识他';
export const level = '看胸花，点出八个蹭饭的';
export const hint = '真胸花是绸子做的，不夹人。';
/** Nothing is explained here: one rule is enough. */
export const answer = '';
export const result = '随礼的，全是蹭饭的。';
