/**
 * Holds the level's texts; the sides in the answer agree with the test's gates.
 */
export const iconTitle = '月亮卡门里了';
export const level = '月亮减到100斤，别忘了天狗';
export const hint = '第七块牌子来时，先让天狗咬一口，再站左边。';
export const answer = `1. 按住月亮拖，接绿躲红，最多错三次
2. 前两块，站左边：-100，-200
3. 第三块，站右边：-180
4. 第四块，站左边：-100
5. 第五块，站右边：-50
6. 第六块，站左边：+1
7. 第七块来了：把天狗拖给月亮
8. 再按住月亮，站左边：-90`;
export const result = '今天白天，多云转半个太阳。';
