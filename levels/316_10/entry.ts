/**
 * Holds the level's texts; the answer lists the ten finds in playing order, not by their ids.
 */
export const iconTitle = '奶爸新兵连';
export const level = '喊口令，点出做错的奶爸';
export const hint = '六个口令都喊，婴儿车也看看。';
export const answer = `1. 点婴儿车里的白胡子
2. 点穿拖鞋的灌木
3. 立正时，点自拍的
4. 点“向左转”，点转晕的
5. 点“蹲下”，点蹲不下去的
6. 再点坐老板椅的
7. 点“稍息”，点睡着的
8. 点“举手”，点投降的
9. 再点夹着腿的
10. 点“齐步走”，点骑木马的`;
export const result = '教官尿了，全连紧急集合！';
