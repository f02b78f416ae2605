/**
 * The texts around the level: titles, hint, the solution step by step, closing line.
 */
export const iconTitle = '月宫停暖气了';
export const level = '十个热水袋，把月宫全暖化';
export const hint = '先把打呼的吴刚拖到窗外云上。';
export const answer = `1. 热水袋给玉兔、天狗、裤子
2. 再给窗户、屋顶、墙、地
3. 热水袋给灶台，姜汤出来了
4. 吴刚拖到窗外的云上
5. 热水袋给床，后羿回来了
6. 姜汤拖到床上
7. 最后一个热水袋给嫦娥`;
export const result = '月亮上，也得交暖气费。';
