/**
 * Plain strings for the level; the steps in the answer must agree with EXITS and ORDER in
 * building.ts.
 */
export const iconTitle = '试床睡过头了';
export const level = '找东西修好电梯，走到一楼';
export const hint = '阿飘站着的楼梯别走，走另一边。';
export const hint1 = '两半纸条拼起来，就是按钮顺序。';
export const answer = `1. 点上，九楼拿打火机
2. 点上，八楼拿长明灯
3. 点上，到七楼
4. 点下，到六楼
5. 点上两次，到四楼
6. 点开鞋柜，拿半张纸条
7. 点下，三楼拿另一半
8. 点上，二楼拿工具箱
9. 点上，回到十楼
10. 工具箱拖到坏面板
11. 点面板，进电梯
12. 按4、2、6、2、10、5
13. 别坐下，按1
14. 点玻璃门`;
export const result = '她看了一眼门外，又按了十楼。';
