export const iconTitle = '床底下有话说';
export const level = '找出卧室的怪事，再信对人';
export const hint = '关掉手机里的广告，才有第三条路。';
export const result = '床底下那位，是来修床的。';
