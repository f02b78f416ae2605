/**
 * The level's texts; the nine answers follow the order and sides of choices.
 */
export const iconTitle = '咱俩不熟';
export const level = '滑向沉的，别让饺子浮起来';
export const hint = '沉甸甸的都对。听了心里一沉的，也算沉。';
export const answer = `1. 右滑：大土豆
2. 左滑：秤砣
3. 右滑：大石头
4. 右滑：大铁锚
5. 左滑：老月饼
6. 左滑：大铁锅
7. 右滑：一摞作业
8. 右滑：期末考
9. 左滑：石狮子`;
export const result = '没人吃她，她自己先熟了。';
