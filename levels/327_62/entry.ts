/**
 * The level's written texts, from its title to the closing line; the answer lists the eight wishes
 * and then what to leave alone.
 */
export const iconTitle = '给小时候的我';
export const level = '把钞票拖给小时候的愿望';
export const hint = '账本和保险箱，可不算愿望。';
export const answer = `1. 棉花糖
2. 雨鞋
3. 太阳风筝
4. 木马
5. 糖画
6. 露天电影
7. 纸箱里的小狗
8. 妈妈的围巾
9. 别碰账本和保险箱`;
export const result = '这张账单，裱起来了。';
