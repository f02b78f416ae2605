/**
 * Texts of the level: title, task, hint, the steps in playing order, result.
 */
export const iconTitle = '土地公开直播';
export const level = '拖元宝翻新破庙，冲上榜首';
export const hint = '柜子擦干净了，再点一下。';
export const answer = `1. 元宝给土地公
2. 元宝给补光灯
3. 元宝给香炉
4. 元宝给供桌
5. 元宝给招牌
6. 元宝给后墙
7. 元宝给土地婆
8. 元宝给葫芦
9. 向左拖动画面
10. 元宝给柜子
11. 点一下柜子
12. 狮子头拖给门神
13. 元宝给门神`;
export const result = '九千粉丝，一根香也没有。';
