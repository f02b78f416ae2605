/**
 * Holds the level's texts: icon title, task, hint, numbered solution and result.
 */
export const iconTitle = '八十岁也要蹦迪';
export const level = '道具给排头的人，混进迪厅';
export const hint = '冒热气的点一下，那个给保安。';
export const answer = `1. 气球、婴儿车给排头的人
2. 花束、滑板给排头的人
3. 干冰桶、鱼竿给排头的人
4. 雨伞、音箱、手机给排头的人
5. 点一下冒气的蒸笼
6. 饺子拖给保安`;
export const result = '凌晨三点，先趴下的是保安。';
