/**
 * Holds the level's words for the player; in the answer, step 6 must precede step 7.
 */
export const iconTitle = '鬼屋捡了个娃';
export const level = '把账单拖给鬼屋里的东西';
export const hint = '左右拖着找。床头柜会打呼，点一下。';
export const answer = `1. 账单拖到大南瓜
2. 账单拖到蝙蝠
3. 账单拖到大锅
4. 账单拖到镜子
5. 账单拖到乌云
6. 点一下床头柜
7. 账单拖到柜子里
8. 向左拖动画面
9. 账单拖给僵僵
10. 账单拖到画像
11. 账单拖到蛛网
12. 账单拖到烛台`;
export const result = '最可怕的是：他不肯睡。';
