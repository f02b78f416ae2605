export const iconTitle = '十只鬼挤一张床';
export const level = '吓走床上的鬼，别吵醒小满';
export const hint = '鬼各有各的怕，闹钟谁都怕。';
export const result = '她翻个身，被子全卷走。';
