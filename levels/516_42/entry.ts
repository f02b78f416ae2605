/**
 * Holds the texts that frame the level, all plain strings without logic.
 */
export const iconTitle = '天漏了找楼上';
export const level = '堵上天窟窿，再生火开饭';
export const hint = '羊毛能补天，石头底下也有料。';
export const answer = `1. 锅盖拖到天窟窿
2. 大饼拖到天窟窿
3. 棉被拖到天窟窿
4. 剪刀拖给羊，羊毛补天
5. 锤子砸石板，彩石补天
6. 针线拖到天窟窿
7. 点竹筐，火柴给奶奶
8. 梯子别往天上搭`;
export const result = '楼上洗完澡，又开始拖地了。';
