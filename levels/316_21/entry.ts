/**
 * Texts for the player; the answer's steps follow the order of play.
 */
export const iconTitle = '美得吓人';
export const level = '帮阿飘配衣服，二选一别选错';
export const hint = '外套跟裙子是一套，配好就别换。';
export const answer = `1. 裙子随便选一条
2. 袜子随便选一双
3. 外套选跟裙子一样的
4. 选“不换”
5. 选“去”
6. 拖一拖卡在门上的衣服`;
export const result = '衣服吓跑了人，也吓哭了鬼。';
