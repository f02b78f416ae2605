/**
 * Texts for the level: its title, task, hint, worked solution and closing line.
 */
export const iconTitle = '绿灯等了五千年';
export const level = '用道具和秋千，送八人过马路';
export const hint = '排头的人，也能直接拖上秋千。';
export const answer = `1. 竹蜻蜓拖给排头的人
2. 火箭拖给排头的人
3. 把排头的人拖上秋千
4. 铁锹拖给排头的人
5. 相机拖到红绿灯
6. 无人机拖给排头的人
7. 云拖到太阳旁边
8. 恐龙服拖给排头的人`;
export const result = '奶奶说：我在等猫睡醒。';
