/**
 * Plain string constants give the level's title, goal, hint, numbered answer and result.
 */
export const iconTitle = '老鼠给猫点名';
export const level = '点齐六只猫，错字往左划';
export const hint = '对着桌牌点名，没桌牌的别点。';
export const answer = `1. 犬咪往左划，再点一下
2. 师师往左划，再点一下
3. 无宝往左划，再点一下
4. 点年糕，把碗拖给它
5. 点忙忙，把香蕉拖给它
6. 点馋馋，把薯片拖给它
7. 旺财和兽医，千万别点`;
export const result = '猫一只没少，粮仓一粒没剩。';
