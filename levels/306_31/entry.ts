/**
 * Holds the level's title, task, hint, solution and closing words.
 */
export const iconTitle = '把猪种成花园';
export const level = '按顺序拖工具，把猪扮成花园';
export const hint = '先盖土，再上肥，然后梳头。';
export const answer = `1. 把土拖到哼哼身上
2. 拖一下睡着的臭鼬
3. 把耙子拖过去
4. 把牡丹拖过去
5. 把铲子拖过去
6. 把水壶拖过去`;
export const result = '一等奖：白菜一棵，当场没了。';
