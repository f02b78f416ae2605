/**
 * Texts of the level; the ten steps of the answer follow the members' numbers.
 */
export const iconTitle = '导游丢了十个人';
export const level = '认准小黄帽，找回十个团员';
export const hint = '帽子未必戴在头上。';
export const answer = `1. 点在人头上睡觉的大勇
2. 点野餐的美玲
3. 点烽火台上的奶奶
4. 点排队的爷爷
5. 点在城墙上偷听的王姐
6. 点开会的钱总
7. 点穿龙袍的阿强
8. 点查票的老李
9. 点改错字的林老师
10. 点小吃摊前的豆豆`;
export const result = '喊了声集合，来了五千人。';
