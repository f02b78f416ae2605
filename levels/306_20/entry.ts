export const iconTitle = '他俩身上有动物';
export const level = '点出藏在两人身上的十只动物';
export const hint = '一人找到两只，就能换身衣服。';
export const result = '最后一只在打领带。';
