/**
 * Holds the player-facing texts for a puzzle about seating eight ladies by name.
 */
export const iconTitle = '龙舟坐错人了';
export const level = '看名牌换座，让八个人坐对';
export const hint = '身上带着什么，就姓什么。';
export const answer = `1. 面罩拖给打伞的那位
2. 戴锅的拖到郭女士座
3. 戴潜水镜的拖到海女士座
4. 嘘嘘的拖到徐女士座
5. 戴虾的拖到夏女士座
6. 戴面罩的拖到尹女士座
7. 顶纸箱的拖到方女士座
8. 一身白的拖到白女士座`;
export const result = '冲过终点，码头也到了。';
