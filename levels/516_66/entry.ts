/**
 * Texts that present the level; the eight answers keep the order of `memeArr`.
 */
export const iconTitle = '鹦鹉学会了我妈';
export const level = '在字格里划出鹦鹉的八句话';
export const hint = '会跳的字是句首，后半句你准会。';
export const answer = `1. 都几点了还不起
2. 你看看人家孩子多懂事
3. 这么冷的天不穿秋裤
4. 多喝热水
5. 我上辈子欠你们的
6. 东西从哪拿的就放回哪去
7. 再玩手机试试
8. 冰箱里有剩菜自己热`;
export const result = '爸爸正在追鹦鹉。';
