/**
 * Texts that present the level; the eight answers must follow the order of STEPS.
 */
export const iconTitle = '谁在糊弄太后';
export const level = '用工具验礼物，点出糊弄的人';
export const hint = '锤子只敲最后一份，敲左边。';
export const answer = `1. 放大镜看左边人参，点左边
2. 吹风机吹右边孔雀，点右边
3. 刷子刷左边古董，点左边
4. 放大镜看左边名画，点左边
5. 勺子捞右边的汤，点右边
6. 放大镜看左边的鱼，点左边
7. 刷子刷右边铜镜，点右边
8. 锤子敲左边存钱罐，点左边`;
export const result = '礼是假的，蛋糕是真吃了。';
