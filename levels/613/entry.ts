/**
 * Holds what the player reads about level 613 as plain strings, with nothing computed.
 */
export const iconTitle = '作业被谁吃了';
export const level = '让十张作业都出点意外';
export const hint = '厕所门拖开，被子也拖开，里面有人。';
/**
 * Steps 1 and 2 belong to the targets named 2 and 1; the others share their numbers.
 */
export const answer = `1. 拖开厕所门，作业拖给爸爸
2. 拖开被子，作业拖到脚上
3. 作业拖给窗外的老李
4. 作业拖给画里的爷爷
5. 作业拖给豆豆自己
6. 作业拖给咪咪
7. 作业拖进炉火
8. 作业拖到漏水的洞
9. 作业拖给妈妈
10. 作业拖进老鼠洞`;
export const result = '妈妈：有这工夫，早写完了。';
