/**
 * Holds the level's texts: icon title, task, hint, numbered solution and closing line.
 */
export const iconTitle = '娘娘们要改行';
export const level = '帮三位娘娘找到拿手活';
export const hint = '除了送东西，还要擦一擦、敲一敲。';
export const answer = `1. 哨子、警服、红灯、路锥给王娘娘
2. 手帕拖到脏路牌
3. 图纸、电钻、油漆、工装给美娘娘
4. 锤子拖到鼓起来的墙
5. 墙里的镯子给美娘娘
6. 礼帽、手帕、灯、礼服给雅娘娘
7. 金叶子拖到猴子牌
8. 金桃子给雅娘娘`;
export const result = '皇上录取了，先从端茶学起。';
