/**
 * Holds the level's texts; step n of the answer uses thing n - 1.
 */
export const iconTitle = '八仙过海不买票';
export const level = '用八样东西，送八仙过海';
export const hint = '水边的芦苇，先点一下，折一根。';
export const answer = `1. 高跷拖给爷爷
2. 气球拖给爷爷
3. 大鱼拖给爷爷
4. 蘑菇拖给爷爷
5. 点一下芦苇，再拖给爷爷
6. 鸡翅桶拖给爷爷
7. 可乐拖给爷爷
8. 火箭拖给爷爷`;
export const result = '票价背面写着：老人免费。';
