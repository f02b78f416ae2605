/**
 * The level's texts: title, task, hint, answer and closing line.
 */
export const iconTitle = '九个成语离家出走';
export const level = '天黑了，把成语送回自己家';
export const hint = '三只老虎？看看谁跟它在一起。';
export const answer = '无';
export const result = '都到家了，马虎又进错了门。';
