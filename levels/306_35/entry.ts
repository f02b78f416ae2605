/**
 * Holds the texts shown around the level, as plain strings.
 */
export const iconTitle = '九块九包住';
export const level = '找出破绽，想清楚再上岛';
export const hint = '别看谁长得好，看谁手里拿着啥。';
export const answer = `1. 点“先看看”
2. 找出五处便宜的毛病
3. 找出阿强身上五处
4. 找出僵僵身上五处
5. 点“信僵僵”`;
export const result = '九块九包住，不包回来。';
