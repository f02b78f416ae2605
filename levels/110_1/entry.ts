/**
 * The level's texts as plain strings; the solution is one string of numbered steps.
 */
export const iconTitle = '爷爷来退愿望';
export const level = '给爷爷递东西，别吵醒保安';
export const hint = '会把他托起来的、会冒泡的，别给。';
export const answer = `1. 点开小卷帘门
2. 吸管拖给爷爷
3. 潜水镜拖给爷爷
4. 梳子拖给爷爷
5. 假荷花拖给爷爷
6. 雨伞拖给爷爷
7. 鱼食拖给爷爷
8. 算盘拖给爷爷
9. 放大镜拖给爷爷`;
export const result = '一高兴往上一抛，扑通。';
