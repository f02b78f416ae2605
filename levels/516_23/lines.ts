/*
 * Gathers what is said in the level, so that the controller can pass a line by its key.
 */
import { script, spokenBy } from 'kits/story/lines';

const ghost = spokenBy('ghost');

/**
 * The ghosts' lines share one speaker through `ghost`; the others name theirs. Renaming a key
 * means changing the controller's uses too.
 */
export const lines = script('lv516_23_', {
  teeth: ghost('谁的牙？自己出来遛弯！'),
  dryer: ghost('妖风！居然还是热的！'),
  robot: ghost('它专吃灰？我就是灰！'),
  phone: ghost('合影里……怎么没有我？'),
  scales: ghost('零斤？不行，我去吃夜宵。'),
  torch: ghost('她把月亮关在棍子里！'),
  run: ghost('跑三圈？我今天没带腿！'),
  router: ghost('三炷香还会闪？谁在拜我？'),
  news: ghost('她看得见咱们！快走！'),
  bill: ghost('欠三百年房租？我这就搬！'),
  alarm: ghost('完了！她可有起床气！'),
  evening: { by: 'teacher', text: '各位观众，晚上好！' },
  exercise: { by: 'robot', text: '晨练啦！先跑三圈！' },
  more: { by: 'heroine', text: '再来一碗……' },
  snooze: { by: 'heroine', text: '再睡五分钟……' },
});
