export const iconTitle = '猫猫班点名了';
export const level = '点名叫猫，写错的先划正';
export const hint = '有两个名字，班里没这只猫。';
export const result = '全到齐，全睡着了。';
