/**
 * Holds the level's Chinese texts, from icon title and task to solution and result.
 */
export const iconTitle = '奶奶说还能塞';
export const level = '把奶奶给的全塞进包里';
export const hint = '秋裤点两下叠小，塞进被子。';
export const answer = `1. 连点两下秋裤
2. 秋裤拖进被子
3. 连点两下被子
4. 被子、热水瓶放进箱子
5. 韭菜拖给面团
6. 盐拖给大白菜
7. 茶叶拖给鸡蛋
8. 饺子、酸菜放进大包
9. 茶叶蛋、花毯子也放进去`;
export const result = '拉链说：我尽力了。';
