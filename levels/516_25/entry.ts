/**
 * Gives the level's title, task, hint, solution and closing joke as plain text.
 */
export const iconTitle = '多了个稻草人';
export const level = '线索一样样试，揪出冒牌的';
export const hint = '稻草人最怕什么，就别拿什么。';
/**
 * Step 1 is clue 2 and step 2 is clue 1; from 3 on the numbers agree.
 */
export const answer = `1. 泥鞋拖给稻草人
2. 皮尺拖给稻草人
3. 手电筒拖给稻草人
4. 网兜拖给稻草人
5. 西瓜拖给稻草人
6. 点一下天上的风
7. 铃铛拖给稻草人
8. 火柴千万别碰`;
export const result = '乌鸦留用了，专门吓乌鸦。';
