/**
 * Plain texts about the level; the 100 repeats GOAL in the controller.
 */
export const iconTitle = '再穿一件就走';
export const level = '躲开棉袄，把衣服减到100斤';
export const hint = '手一松，就听妈的：走左边。';
export const answer = `1. 按住爸爸左右拖，只接热的
2. 前三块牌子，都站右边
3. 最后一块，左右都能减
4. 棉袄、棉被、毛线帽，全躲开`;
export const result = '外裤找到了，雪人不肯还。';
