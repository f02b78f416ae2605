/**
 * Holds the level's texts; in the answer each cover is opened just before its hider gets a slip.
 */
export const iconTitle = '妈妈来度假的';
export const level = '把十张家务单派给大家';
export const hint = '有人躲着，有人装睡，划一下看看。';
export const answer = `1. 家务单给章鱼
2. 家务单给爷爷
3. 家务单给女儿
4. 家务单给奶奶
5. 家务单给旺财
6. 家务单给螃蟹
7. 划一下爸爸的草帽
8. 家务单给爸爸
9. 划一下海浪
10. 家务单给海豹
11. 划一下更衣帐篷
12. 家务单给帐篷里的姐姐
13. 点一下电话
14. 家务单给电话里的老师`;
export const result = '这些活，妈妈平时一个人干。';
