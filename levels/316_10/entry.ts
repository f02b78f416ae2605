export const iconTitle = '向左转有人向右';
export const level = '喊口令，点出做错的人';
export const hint = '口令换着喊，看热闹的也算。';
export const result = '教官自己顺拐了。';
