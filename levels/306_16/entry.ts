/**
 * Only texts live here; the answer's five, four and four must match the clues at the peephole.
 */
export const iconTitle = '猫眼外面是猫';
export const level = '从猫眼找破绽，别乱开门';
export const hint = '把猫眼拖一拖，边上也有破绽。';
export const answer = `1. 点门，看猫眼
2. 拖动猫眼，找出送餐员五处
3. 点“不开门”
4. 找出修水管的四处
5. 点“不开门”
6. 找出“奶奶”四处
7. 点“不开门”`;
export const result = '现在，他俩一起不开门。';
