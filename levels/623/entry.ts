/**
 * Holds the level's texts: title, task, hint, step-by-step answer and closing line.
 */
export const iconTitle = '妈妈今晚一个人睡';
export const level = '花八枚硬币，别让家人进来';
export const hint = '门窗墙地都要堵。墙缝先用锤子敲开。柜子里缺水。';
export const answer = `1. 锤子拖到墙缝
2. 硬币拖到敲开的墙洞
3. 硬币拖到窗户
4. 硬币拖到门
5. 硬币拖到翘起的地板
6. 点开柜子，硬币拖到水桶
7. 剩下三枚，想买什么买什么`;
export const result = '太安静了，睡不着。';
