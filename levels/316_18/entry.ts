/**
 * Holds the plain texts of the level: title, task, hint, ten-step answer and closing line.
 */
export const iconTitle = '爷爷跳过了冬天';
export const level = '拖时钟，让院里十处入夏';
export const hint = '哪里还是冷的，就拖到哪里。';
export const answer = `1. 时钟拖到煤堆
2. 时钟拖到屋顶
3. 时钟拖到雪人
4. 时钟拖到秃树
5. 时钟拖到毛球一样的猫
6. 时钟拖到穿棉袄的猪
7. 时钟拖到冰面
8. 时钟拖到白菜堆
9. 时钟拖到卖糖葫芦的
10. 时钟拖到篱笆边的雪堆`;
export const result = '春天？忘了在那儿停一下。';
