export const iconTitle = '谁在街上哭';
export const level = '左右拖，找出他哭的十个原因';
export const hint = '会跑的灯牌，点停了再看。';
export const result = '纸巾卖三块，又哭了。';
