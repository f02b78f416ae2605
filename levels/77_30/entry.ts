/**
 * Gives the level its title, goal, hints, numbered solution and closing praise as plain strings.
 */
export const iconTitle = '我真的刷牙了';
export const level = '找出豆豆嘴里的八个房客';
export const hint = '晃的乳牙点一下，脏的牙刷一刷。';
export const hint1 = '嗓子眼的小铃铛，慢慢点三下。';
export const answer = `1. 点牙顶上晒太阳的钱总
2. 点炒糖的奶奶
3. 点菜叶后面的爷爷
4. 点灰牙里的僵僵
5. 点晃动的乳牙，再点王姐
6. 慢慢点三下小铃铛，再点老李
7. 牙刷拖到糖牙，再点阿强
8. 水杯拖到可乐池，再点小雅`;
export const result = '刷得真干净，奖励一颗糖！';
