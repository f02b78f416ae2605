/**
 * Texts that present the level to the player, from title to success.
 */
export const iconTitle = '给咪咪打工';
export const level = '看咪咪脸色，选对四张牌';
export const hint = '三张都先点一遍，再按“就它了”。';
export const answer = `1. 点“饿”
2. 早饭：点中间的牌，就它了
3. 新家：点左边的牌，就它了
4. 衣服：点右边的牌，就它了
5. 节目：点左边的牌，就它了`;
export const result = '录用了，创可贴自备。';
