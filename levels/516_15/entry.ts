/**
 * Holds the texts that present the level; the numbered answers follow the order of manproblemlist.
 */
export const iconTitle = '大灰狼的十顶帽子';
export const level = '千万别开门，选句话回他';
export const hint = '门不开，钥匙不给，也别说大人不在。';
export const answer = `1. 学爸爸咳嗽
2. 放门口，谢谢！
3. 水管说没叫你呀。
4. 奶奶会劈叉，你会吗？
5. 让给你，你更需要。
6. 哎呀，来还钱的吧？
7. 请听题：七九得几？
8. 豆豆，晚饭归我行吗？
9. 兔子？旺财正饿着呢！
10. 先去门卫那儿登记！`;
export const result = '第十一顶帽子：登记员。';
