/**
 * The level's texts: title, task, hint, answers in order of arrival, and outcome.
 */
export const iconTitle = '狼和羊换班';
export const level = '帮狼变羊，帮羊变狼';
export const hint = '谁的毛直，卷发筒就给谁。';
export const answer = `1. 毛衣给狼
2. 炭条给羊
3. 牛皮糖给狼
4. 月亮给羊
5. 课本给狼
6. 信给羊
7. 蹄子给狼
8. 皮衣给羊
9. 青草给狼
10. 枕头给羊
11. 卷发筒给狼
12. 栏杆给羊
13. 吹风机给狼
14. 鸡腿给穿皮衣的`;
export const result = '大勇秒睡，全体羊放假。';
