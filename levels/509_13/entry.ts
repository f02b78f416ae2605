/**
 * Gives the level its texts; the answer's eleven steps are ten notes and one swipe.
 */
export const iconTitle = '僵僵该上班了';
export const level = '贴完十张便签，叫醒僵僵';
export const hint = '往左拖一拖，后面还有工位。';
export const answer = `1. 便签贴打卡碑
2. 便签贴乌鸦
3. 便签贴南瓜
4. 便签贴墓碑
5. 便签贴蝙蝠
6. 便签贴枯树
7. 便签贴墓室门
8. 向左拖动画面
9. 便签贴铁栅栏
10. 便签贴小老鼠
11. 便签贴两棵树中间`;
export const result = '僵僵起来了，老板躺进去了。';
