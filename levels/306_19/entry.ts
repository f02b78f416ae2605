/**
 * The level's texts as plain strings: title, hints, stepwise solution and closing line.
 */
export const iconTitle = '谁把路卷走了';
export const level = '看后视镜找线索，小心回答';
export const hint = '路牌叫停就停，问你就说不记得。';
export const answer = `1. 点后视镜
2. 找出六条线索；鸟窝要点两下
3. 点“停”
4. 找出交警身上五处
5. 点“不记得”，再点“停”
6. 找出收费员身上五处
7. 点“不记得”，再点“开走报警”`;
export const result = '路铺反了，林老师打了六十分。';
