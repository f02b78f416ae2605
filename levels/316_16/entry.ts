export const iconTitle = '自行车追婚车';
export const level = '扔掉累赘，骑车追上前面';
export const hint = '能拆的拆，能扔的扔，新郎留着。';
export const result = '追上了，是送菜的车。';
