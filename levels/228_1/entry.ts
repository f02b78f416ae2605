/**
 * Gathers the level's texts as plain strings, from title and hint to the solution.
 */
export const iconTitle = '遥控器满天飞';
export const level = '把掉出来的人和东西放回歌里';
export const hint = '歌词缺哪个词，就找哪样东西。';
export const answer = `1. 爸爸和狗往上拖，放到沙发上
2. 电视放到柜子上
3. 爆米花放到沙发上
4. 邻居阿姨放到阳台，再给她喇叭
5. 静音键放到喇叭口
6. 爷爷放到鸡蛋车上，再给他快进键
7. 保安放到岗亭，再给他枕头
8. 睡帽给月亮，被子给公交车
9. 最后放关机键`;
export const result = '公鸡静音了，全城睡过头。';
