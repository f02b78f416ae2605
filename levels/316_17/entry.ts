export const iconTitle = '时间快进一点点';
export const level = '给十样东西拖上时钟，再开门';
export const hint = '爷爷在门口等着，别忘了门。';
export const result = '快进太多，晚饭凉了。';
