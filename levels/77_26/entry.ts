export const iconTitle = '菜市场捉迷藏';
export const level = '左右拖，找出躲着的小朋友';
export const hint = '南瓜点一下不动？多点几下。';
export const result = '卖鱼的也躲进去了。';
