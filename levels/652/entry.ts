/**
 * Texts for the player; the answer's eight steps keep the order of the choices in steps.tsx.
 */
export const iconTitle = '我不演大树';
export const level = '拖着小雅走，帮她当上主角';
export const hint = '按住别松手，等东西落地。两棵树都不想演？往上看看。';
export const answer = `1. 拖到梳子下面，按住
2. 拖到运动服下面
3. 拖到枕头下面
4. 拖到化妆盒下面
5. 拖到剧本下面
6. 拖到剧场门下面
7. 拖到话筒下面
8. 两棵树都不选：往上一甩，松手`;
export const result = '钱总演大树，旺财看中了。';
