export const iconTitle = '成语活过来了';
export const level = '把图片拖回它的成语里';
export const hint = '数一数，图里有几样东西？';
export const result = '蛇多了脚，跑得最快。';
