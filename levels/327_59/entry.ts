/**
 * Holds the texts that present the level: title, task, hint and closing line.
 */
export const iconTitle = '门口来了假人';
export const level = '问对问题，让假人露出马脚';
export const hint = '先看电脑资料，挑他最怕的问。';
export const result = '第五个查水表，是真的。';
