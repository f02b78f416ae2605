/**
 * Holds the level's texts in Chinese: title, task, hint, solution and closing line.
 */
export const iconTitle = '十个太阳在加班';
export const level = '降温，扔纸团，送客，再开门';
export const hint = '弓拖到窗口，纸团也往窗外扔。';
export const answer = `1. 弓拖到窗外的太阳上
2. 冰块给最后一个太阳
3. 冰块给屋里七样热东西
4. 点一下暖炉，关掉它
5. 西瓜和酸梅汤拖给嫦娥
6. 三个纸团扔出窗外
7. 小强拖给赖着的客人
8. 点开门`;
export const result = '后羿看看月亮：明天再射。';
