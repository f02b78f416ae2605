/*
 * Holds what the two disciples say, and sorts their thanks by the thing that was given to. The
 * lines are picked by position, so a new one in the middle shifts all that follow.
 */
import { type Line, script, spokenBy } from 'kits/story/lines';

const left = spokenBy('guard');
const right = spokenBy('boss');

/**
 * 0 and 1 are first thanks, 2 to 4 the left one's endings, 5 to 7 the right one's, 8 and 9 the
 * opening boasts.
 */
export const lines = script(
  'lv630_15_',
  [
    left('师父最疼我！'),
    right('明明最疼我！'),
    left('我量过了，我这边少！'),
    left('多的？我先替师弟存着。'),
    left('公平了！师弟，出招洗碗！'),
    right('我占百分之几？重新开会！'),
    right('多劳多得，我躺着也很累！'),
    right('接招！输的洗一辈子碗！'),
    left('师父，他的影子比我大！'),
    right('师父，他多吸了一口气！'),
  ],
  0,
);
/**
 * Seven for each man.
 */
export const more = script('lv630_15_more', [
  left('我动不了了，可我最得宠！'),
  left('站得高，下的蛋都高级！'),
  left('鸡呢？……在天上，替我骄傲！'),
  left('有座的，才叫亲徒弟！'),
  left('宝座！从今天起叫我大师兄！'),
  left('自来水！师父专门给我通的！'),
  left('喷泉！师弟，淋着没有？'),
  right('卡住了。没事，再来一根！'),
  right('鸭子升职了，下一个就是我！'),
  right('涨得看不见顶，真是好鸭！'),
  right('领导的椅子，当然归我！'),
  right('宝座！我坐着，你们开会！'),
  right('滴答滴答，叫的全是我！'),
  right('水往我这儿流，财也一样！'),
]);
/** What each thing is thanked for, once and once too often. */
export const thanks: Readonly<Record<string, readonly (Line | undefined)[]>> = {
  zongzi: [lines[0], more[0]],
  leftPet: [more[1], more[2]],
  leftSeat: [more[3], more[4]],
  leftWater: [more[5], more[6]],
  egg: [lines[1], more[7]],
  rightPet: [more[8], more[9]],
  rightSeat: [more[10], more[11]],
  rightWater: [more[12], more[13]],
};
