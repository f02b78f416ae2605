/**
 * Holds the level's wording; steps 2 to 6 of the answer follow `SETS`.
 */
export const iconTitle = '大侠下班了';
export const level = '变回普通爸爸，再开门回家';
export const hint = '看墙上的合影，他平时什么样？';
export const answer = `1. 镜子拖给大侠
2. 点大米，或者西瓜
3. 点公文包
4. 脸，三样随便点
5. 头发，三样随便点
6. 点蓝衬衫
7. 拖开花盆
8. 钥匙拖到门上`;
export const result = '披风洗了两条，谁也没问。';
