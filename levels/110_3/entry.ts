/**
 * Holds the texts for the player: title, task, hint, answers, result.
 */
export const iconTitle = '哪个是我老伴';
export const level = '记住爷爷的账本，找出真奶奶';
export const hint = '奶奶身上的东西，样样不花钱。';
export const answer = `1. 发簪是筷子：点左边
2. 裤腿有补丁：点中间
3. 围裙写着赠品：点右边
4. 宾馆的拖鞋：点左边
5. 三个都不是！点蛋糕`;
export const result = '蛋糕少了一角，谁也没看见。';
