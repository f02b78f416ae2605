export const iconTitle = '遥控器满天飞';
export const level = '把掉出来的人和东西放回歌里';
export const hint = '歌词缺哪个词，就找哪样东西。';
export const result = '公鸡静音了，全城睡过头。';
