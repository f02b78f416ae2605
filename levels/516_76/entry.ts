/**
 * Holds the player's texts; 940 and three misses must agree with controller.ts.
 */
export const iconTitle = '老板变成娃了';
export const level = '养大老板，批下带薪休假';
export const hint = '只接一种颜色。最后两块牌子，连起来念念看。';
export const answer = `1. 按住钱总左右拖，只接红光的东西
2. 前五次牌子来，拖到红牌下，别松手
3. 最后来的是“带薪”和“休假”：接完最后一件，点其中一块
4. 妖气满940就批，最多错三个
5. 喜欢清闲的老板？全换成蓝的`;
export const result = '年假，就是趁老板年幼请的假。';
