/*
 * Holds what is said in the level, by three speakers, in numbered scripts that share one prefix.
 * The story lines and the two lost endings are merged under names, while the remarks on clues form
 * a list read by position.
 */
import { script, spokenBy } from 'kits/story/lines';

const teacher = spokenBy('teacher');
const officer = spokenBy('charmer');
const collector = spokenBy('boss');

const told = script('lv306_19_', {
  start: teacher('路牌写\n“前方有路”？\n废话！'),
  carShow: teacher('车怎么停了？后面有动静。'),
  carStop: teacher('先看看后视镜。'),
  eventShow: teacher('路呢？我刚从那儿开过来！'),
  findEnd: teacher('得报警！可这儿没信号，也没路。'),
  policeShow: officer('您好，交警！看见谁偷路了？'),
  policeFindEnd: officer('偷路的长啥样，您记得吗？'),
  policeEnd: officer('太好了！……我是说，太遗憾了。'),
  badGuyShow: teacher('又查？这路上就我一辆车！'),
  badGuyStand: collector('收费站！没路也收费！'),
  badGuyFindEnd: collector('镜子里那位帅哥，您还记得？'),
});

/** What is said of each clue, by its number less 1: he, and then he explain theirs. */
const excuses = script(
  'lv306_19_',
  [
    officer('虚线款，可以超车！'),
    officer('汽水盖也是盖，别瞧不起！'),
    officer('总台说：香蕉熟了！'),
    officer('斑马线？这叫斑马裤！'),
    officer('不是我偷路，是路粘我！'),
    collector('找零攒的，攒了一上午！'),
    collector('量量您占了几米路！'),
    collector('天下的路都长这样！'),
    collector('过路费九百，路费另算！'),
    collector('专砸价格！今天特价！'),
  ],
  17,
);
/**
 * The last argument is the number of the first line: ten excuses from 17 end at 26, these six run
 * from 27 to 32, and the next script starts at 33.
 */
const notes = script(
  'lv306_19_',
  [
    teacher('比我的教案还长！'),
    teacher('一米九十九？\n路也打折？'),
    teacher('叠得比学生的被子齐。'),
    teacher('井盖当杯垫，杯子多大？'),
    teacher('刚才它还在我前面！'),
    teacher('鸟窝怎么会有发卡？'),
  ],
  27,
);
/**
 * Notes go first although their numbers are higher, because clue `no` reads index `no - 1`: clue 6
 * takes the last note, clue 7 the first excuse.
 */
export const remarks = [...notes, ...excuses];

/** Too honest, or too fast. */
const lost = script(
  'lv306_19_',
  {
    fallen: teacher('病句！此处应有路。'),
    rolled: teacher('记性太好，扣十分！'),
  },
  33,
);
export const lines = { ...told, ...lost };
