export const iconTitle = '行李比人还高';
export const level = '给小雅减行李，再递上海报';
export const hint = '带减号的都是好东西，海报在地上。';
export const result = '包轻了，嗓门更大了。';
