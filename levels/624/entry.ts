/**
 * Holds the title, task, hint, numbered answer and closing line as plain strings.
 */
export const iconTitle = '长发公主剪短发';
export const level = '把能当绳子的都递给她';
export const hint = '有一根会打呼噜，别碰。垃圾桶也翻翻。';
export const answer = `1. 点开垃圾桶
2. 秋裤拖给公主
3. 咪咪拖给公主
4. 爷爷的胡子拖给公主
5. 跳绳拖给公主
6. 购物小票拖给公主
7. 围巾拖给公主
8. 桶里的辫子拖给公主
9. 绿尾巴别碰，那是龙`;
export const result = '下来才发现，有电梯。';
