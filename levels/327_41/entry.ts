/**
 * Holds the player-facing texts for a level in which ten sleepers get pumped up.
 */
export const iconTitle = '全员躺平了';
export const level = '拿打气筒，给躺平的人打气';
export const hint = '厕所、冰柜、井盖下，也躺着人。';
export const answer = `1. 打气筒拖给跑道上的女生
2. 拖给跑道上的男生
3. 拖给旺财
4. 拖给奶奶
5. 拖给大屏幕里的主持人
6. 拖给石座上的神仙
7. 拖给电脑旁的老鼠
8. 点厕所门，再给爷爷打气
9. 点冰柜，再给爸爸打气
10. 点井盖，再给井里的人打气`;
export const result = '打气打过头，全员飘了。';
