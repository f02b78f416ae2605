/**
 * Holds the level's texts; the answer's steps follow the taps and drags in play.
 */
export const iconTitle = '老冰箱的遗嘱';
export const level = '让王姐哭出八块冰，别逗笑她';
export const hint = '旧东西惹她哭，好笑的别给她。';
export const answer = `1. 选黑白的衣服
2. 洋葱拖给王姐
3. 点一下坛子
4. 饺子拖给王姐
5. 照片拖给王姐
6. 勺子拖给王姐
7. 纸条拖给王姐
8. 点手机，再点一下关掉
9. 点铲子，挖出冰棍
10. 冰棍拖给王姐
11. 别碰尖叫鸡和广告`;
export const result = '企鹅住进冰箱，门上写着：有暖气。';
