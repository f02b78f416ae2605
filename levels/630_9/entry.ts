/**
 * The level's title, goal, hint, eight-step answer and result line, exported as plain strings.
 */
export const iconTitle = '这面墙要下班';
export const level = '搬东西挡住阿强，溜到门口';
export const hint = '会发光的别碰，柜里有头盔。';
export const answer = `1. 天花板拖到阿强身前
2. 木板拖到阿强身前
3. 老板的画像拖过去
4. 地毯块拖过去
5. 胶带拖过去
6. 假人拖过去
7. 扫把拖过去
8. 点开柜子，头盔拖到他头上`;
export const result = '老板说：这面墙最近很积极。';
