export const iconTitle = '教室里有人养鸡';
export const level = '找出藏在教室里的小动物';
export const hint = '帘子拖一拖，抽屉点一点。';
export const hint1 = '林老师的包，刚才叫了一声。';
export const result = '校长那只没算。';
