/**
 * Holds the level's texts: title, task, hint, solution in steps and closing line.
 */
export const iconTitle = '师父，该放下了';
export const level = '让师父放下十样，追上送经的车';
export const hint = '师父的头空出来，才戴得上金箍。';
export const answer = `1. 点阳伞
2. 点大斗笠
3. 点小帽子
4. 金箍拖到师父头上
5. 从师父怀里拖走箱子
6. 金箍棒拖给悟空
7. 点木鱼
8. 点一排袈裟
9. 点木马
10. 点后轮的刹车`;
export const result = '人先到了，刹车还在路上。';
