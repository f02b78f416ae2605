/**
 * Holds the level's words for the player; the answer gives each actor's two props in the order
 * they are wanted.
 */
export const iconTitle = '白马王子演白马';
export const level = '道具拖给演员，先上排后下排';
export const hint = '他开口先要什么，就先给什么。';
export const answer = `1. 晾衣杆给奶奶，再给炒锅
2. 西瓜给豆豆，再给勺子
3. 拖把给爸爸，再给面粉
4. 灰漆给爷爷，再给纸箱
5. 蚊子给阿强，再给胭脂`;
export const result = '报名演白马王子，结果演了马。';
