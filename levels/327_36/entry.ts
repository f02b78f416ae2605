/**
 * Holds four exported texts for the level and no logic.
 */
export const iconTitle = '海豹馆夜班守则';
export const level = '照着规则喂海豹，别喂错';
export const hint = '有一只看不见，扫一扫才知道。';
export const result = '人鱼馆长准时下班。';
