export const iconTitle = '年兽今晚要来';
export const level = '花掉八张压岁钱，守住屋子';
export const hint = '先管门窗和墙，别光顾着买糖。';
export const result = '年兽拜完年，就走了。';
