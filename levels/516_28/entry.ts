export const iconTitle = '一个亿藏在家';
export const level = '翻遍屋子，找出十处藏钱点';
export const hint = '拉一拉、划一划，家具会让路。';
export const result = '全是游戏币，也数了一夜。';
