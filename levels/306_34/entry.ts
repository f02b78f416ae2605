/**
 * Holds the texts around the level: title, task, hint, solution and closing words.
 */
export const iconTitle = '妈妈替你存着';
export const level = '帮豆豆找回2000块压岁钱';
export const hint = '妈妈偷偷看哪儿，就翻哪儿。';
/**
 * The steps carry the numbers of the finds; step 6 stands for 61 to 63.
 */
export const answer = `1. 点被子，点金币，锤子出来了
2. 点大吊灯
3. 点衣柜，再点爸爸腿上的金币
4. 点旺财，再点他压着的金币
5. 点窗帘，再点金币
6. 点三只袜子
7. 锤子拖到新补的墙，再点金币
8. 锤子拖到大存钱罐，再点金币
9. 点歪了的全家福，再点金币
10. 点蒸笼盖，再点饺子`;
export const result = '这么多？妈妈再替你存着！';
