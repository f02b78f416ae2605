/**
 * Holds the player's texts; the 900 in the answer repeats the goal in scene.tsx.
 */
export const iconTitle = '这娃到底随谁';
export const level = '养大豆豆，再劝和爷爷奶奶';
export const hint = '爷爷奶奶的零食别混着吃。最后不用选，点一下他俩。';
export const answer = `1. 按住豆豆左右拖，只接红光的零食
2. 前四次牌子来，拖到红牌下，别松手
3. 第五次是奶奶和爷爷：接完最后一个零食，点奶奶
4. 妖气满900就赢，最多错六个
5. 想养成小神仙？全换成蓝的`;
export const result = '娃随妈：一半妖，一半仙。';
