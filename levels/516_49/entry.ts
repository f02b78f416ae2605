/**
 * Holds the level's texts; the steps in `answer` follow the order of `roledata`.
 */
export const iconTitle = '谁在装冬眠';
export const level = '用道具试探，点出装睡的熊';
export const hint = '真睡的没反应，装睡的忍不住。';
export const answer = `1. 相机给熊，点右边
2. 听筒给熊，点右边
3. 热汤给熊，点右边
4. 盖上被子，点右边
5. 故事书给熊，点右边
6. 考题给熊，点一下卡片，点左边
7. 点豆豆的手，点左边
8. 点喇叭，点左边`;
export const result = '春天到了，爷爷奶奶刚躺下。';
