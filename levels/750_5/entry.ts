/**
 * Texts about the level for the player; the seven numbered steps of the answer follow the order of
 * the deliveries.
 */
export const iconTitle = '天上掉快递';
export const level = '点一下换位，谁的包裹谁接';
export const hint = '看谁头上想着它。最后那碗面，点一下发财树。';
export const answer = `1. 沙发：点一下，妈妈到左边
2. 帐篷：点一下，小满到左边
3. 铁锅：点一下，妈妈到左边
4. 手电：点一下，小满到左边
5. 棉被：点一下，妈妈到左边
6. 热水袋从右边来：别点
7. 汤面来了：点发财树，变成两碗`;
export const result = '爸爸也有份：负责签收。';
