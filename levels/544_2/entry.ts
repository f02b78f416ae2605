/**
 * The level's texts for the player; the answer repeats the gate sides and the 96 of garden.ts by
 * hand.
 */
export const iconTitle = '豆豆种了个鸡腿';
export const level = '把鸡腿养大，最后浇一桶肥';
export const hint = '它是棵苗，不是一盘菜。第七块牌子来时，拖桶。';
export const answer = `1. 按住花盆拖，接蓝躲红，最多错两次
2. 浇水、松土、照灯：右、左、右
3. 捉虫、搭架子、盖草帘：右、左、左
4. 第七块牌子来了：把奶奶的桶拖给鸡腿
5. 成长值到96，它就长成了`;
export const result = '邻居种了头猪，还没发芽。';
