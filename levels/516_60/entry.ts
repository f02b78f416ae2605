/**
 * Texts for the player; the answer counts its steps from 1, not 0.
 */
export const iconTitle = '奶奶别凑合了';
export const level = '左右滑，让奶奶舒服一回';
export const hint = '她说“还能用”的，都该换了。';
export const answer = `1. 右滑：发热背心
2. 右滑：羽绒服
3. 左滑：毛线帽
4. 左滑：热姜汤
5. 右滑：沙发雪橇
6. 左滑：厚毛毯
7. 右滑：新棉靴
8. 右滑：叫上老伴`;
export const result = '床单抖抖雪，回家接着铺。';
