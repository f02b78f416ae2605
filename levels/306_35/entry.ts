export const iconTitle = '这趟旅行太便宜';
export const level = '找出破绽，想清楚再出发';
export const hint = '越免费的，越要多看两眼。';
export const result = '没去成，省下一座岛。';
