/**
 * Plain constants: the level's title, task, hint, worked answer, result text and energy.
 */
export const iconTitle = '老鼠来借贝壳';
export const level = '花掉贝壳，先帮最小的那位';
export const hint = '墙角有人一直在搓手。';
/**
 * The steps spend twelve shells, the two of `money_1` and the ten of `money_2`.
 */
export const answer = `1. 一个贝壳拖给老鼠
2. 一个贝壳拖到老鼠洞
3. 两个拖给奶奶
4. 两个拖进大木桶
5. 石桌一个
6. 篝火一个
7. 岩画一个
8. 漏水的墙一个
9. 窗洞一个
10. 石头门一个`;
export const result = '利息一粒花生，数了两遍。';
export const energy = 0;
