export const iconTitle = '家门不认识我';
export const level = '帮它变回原样，找钥匙回家';
export const hint = '先照镜子，再想想原来什么样。';
export const result = '门开了，先换鞋。';
