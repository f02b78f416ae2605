/**
 * Plain data for the level: its texts for the player, the sixteen-step solution in playing order,
 * and its energy.
 */
export const iconTitle = '火山饲养员第一天';
export const level = '先看纸条，再喂三座火山';
export const hint = '前辈的话别信，听纸条的。';
export const answer = `1. 点地上的纸条，看完关上
2. 点挂钟，再点钟面
3. 冰桶拖给灰火山
4. 粉桶拖给粉火山
5. 肉拖进黑火山，别点按钮
6. 点纸条
7. 点背心，再点西装
8. 点灰桶，再点绿植
9. 点日历
10. 点墙上的心
11. 点新手套
12. 选手上有油
13. 选您喂得真好
14. 点保险柜
15. 拉开帘子，别点按钮
16. 金工牌拖给前辈`;
export const result = '前辈回了办公室，又想火山了。';
export const energy = 0;
