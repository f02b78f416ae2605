/**
 * Holds the level's wording, whose seven answer steps cover all ten finds.
 */
export const iconTitle = '这南极有点热';
export const level = '移动放大镜，找出十处造假';
export const hint = '温度计一往上冲，就停下点一点。';
export const answer = `1. 点放大镜里的火锅
2. 放大镜拖到企鹅，点一下
3. 再照雪人、冰山和冰屋
4. 往右：照北极熊和极光
5. 照一照飘下来的雪
6. 照温度牌上的负号
7. 照招牌右下角的雪`;
export const result = '南极化了，泳票卖光了。';
