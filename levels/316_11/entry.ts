/**
 * Holds the level's texts; the ten steps of the answer match its ten targets.
 */
export const iconTitle = '树叶当钱花';
export const level = '拖树叶付钱，给过家家升级';
export const hint = '东西都换了？人也换换。';
export const answer = `1. 树叶拖到猫窝
2. 树叶拖到泥巴菜
3. 树叶拖到木盆桌子
4. 树叶拖到豆豆
5. 树叶拖到小满
6. 树叶拖到雨伞门
7. 树叶拖到纸箱柜
8. 树叶拖到瓶盖
9. 树叶拖到报纸地板
10. 树叶拖到床单墙`;
export const result = '老板上树了，他想买两套。';
