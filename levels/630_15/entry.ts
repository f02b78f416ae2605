/**
 * Holds the texts about the level, from title to result.
 */
export const iconTitle = '师父一碗水端平';
export const level = '八根竹子，平分给两个徒弟';
export const hint = '看师父头上的碗，往哪边歪？';
export const answer = `1. 四根竹子给左边
2. 四根竹子给右边
3. 一样东西只给一根
4. 点左边的战斗进化
5. 点右边的战斗进化`;
export const result = '水端平了，碗还没人洗。';
