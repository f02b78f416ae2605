export const iconTitle = '阿强要上台走秀';
export const level = '用十样行头，把阿强打扮好';
export const hint = '先锻炼，再洗澡，最后抹发胶。';
export const result = '走得太帅，走出了台。';
