/**
 * Plain texts that frame the level, with the whole solution in answer.
 */
export const iconTitle = '狐狸定的规矩';
export const level = '先看狐狸的规矩，再动手';
export const hint = '队长喊什么都别听，看规矩。';
export const answer = `1. 点帮助，耳罩按颜色戴，狐狸拖回同色的家
2. 撩开帐篷，点齐四处可疑
3. 熊醒了，点悄悄溜走
4. 摘掉队长的帽子和背包
5. 枪拖给队长，或耳朵拖给豆豆`;
export const result = '醋没买，人回来了，也行。';
