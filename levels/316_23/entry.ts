export const iconTitle = '屋里有十个孩子';
export const level = '想办法请他们一个个出去';
export const hint = '日历翻一页，说不定就开学了。';
export const result = '安静了，奶奶喊开饭。';
