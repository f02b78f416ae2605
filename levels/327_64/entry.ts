/**
 * Holds the level's title, task, hint, answer and result as strings.
 */
export const iconTitle = '成语大药房';
export const level = '抓药！把图拖进对的抽屉';
export const hint = '数数图里有几样，名字里都有。';
export const answer = '无';
export const result = '一天一句，他一口吃了十五句。';
