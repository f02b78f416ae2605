/**
 * Words for the player; steps 4 to 8 of the answer work only after 1 to 3.
 */
export const iconTitle = '旺财替爸上班';
export const level = '满足旺财，它会叼钱回来';
export const hint = '四张钱，五个愿望。爸爸脚上有钥匙。';
export const answer = `1. 把四张钞票都拖给旺财
2. 脚趾上的钥匙拖到铁盒
3. 红包拖给旺财
4. 钞票拖到狗窝
5. 钞票拖给爸爸
6. 钞票拖给妈妈
7. 钞票拖到狗碗
8. 钞票拖到门牌`;
export const result = '第六个愿望：双休。';
