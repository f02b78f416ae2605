/**
 * Gives the texts around the level; answer must follow the sides in steps.tsx.
 */
export const iconTitle = '别抢新娘风头';
export const level = '左右滑，给王姐挑不闪的';
export const hint = '会发光的、会拖地的都别选。';
export const answer = `1. 右滑：灰外套
2. 左滑：棉布裙
3. 右滑：白棉袜
4. 右滑：淡口红
5. 左滑：小胸针
6. 左滑：平底鞋
7. 右滑：小发夹
8. 右滑：小雏菊`;
export const result = '司仪关不掉，电费算他的。';
