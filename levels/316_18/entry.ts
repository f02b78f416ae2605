export const iconTitle = '种下去就长大';
export const level = '拖时钟，让十样东西长大';
export const hint = '小的都想变大，猫也一样。';
export const result = '只有爸爸还没长大。';
