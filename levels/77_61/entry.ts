/**
 * Gives level 77_61 its titles, hint, five-line answer and closing joke.
 */
export const iconTitle = '村口发了财';
export const level = '按住拖出钱，升级十个地方';
export const hint = '越土的地方，越值得花钱。';
export const answer = `1. 手指一按，钱就来了
2. 把钱拖到水坑，松手
3. 再花给石头、牛、歪树
4. 草堆、水井、稻草人
5. 母鸡、茅房、狗窝`;
export const result = '爸爸回家，旺财让他买票。';
