/**
 * Holds the level's texts; the answer's seven lines follow the photos' order.
 */
export const iconTitle = '照片里少个人';
export const level = '看衣服，把妈妈拖回照片';
export const hint = '全家穿什么，妈妈就穿什么。';
export const answer = `1. 海边：带游泳圈的妈妈
2. 雪山：穿厚棉袄的妈妈
3. 农场：戴草帽的妈妈
4. 皇宫：戴官帽的妈妈
5. 街上：披斗篷的妈妈
6. 墓园：披白床单的妈妈
7. 今晚：穿睡衣的妈妈`;
export const result = '人到齐了，眼睛全闭了。';
