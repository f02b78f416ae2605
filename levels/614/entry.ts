/**
 * Holds the level's texts; the answer names ten places, one to a line.
 */
export const iconTitle = '小猪不睡自己床';
export const level = '给十只小猪各找个地方睡';
export const hint = '暖的、软的、会晃的，都能睡。';
export const answer = `1. 小猪拖到秋千
2. 小猪拖到鸭子背上
3. 小猪拖到鸡窝
4. 小猪拖给豆豆
5. 小猪拖到绵羊身上
6. 小猪拖进铁锅
7. 小猪拖进簸箕
8. 小猪拖到钉耙上
9. 小猪拖给爸爸
10. 小猪拖到小车里`;
export const result = '数了三遍，还是十一只。';
