/*
 * Holds what is said in the level, as one table from a key to speaker, shown name and text, which
 * script receives together with a prefix.
 */
import { script } from 'kits/story/lines';

/**
 * Spread into an entry, these keep one speaker's lines alike; the const assertion keeps by as the
 * literal 'heroine' instead of any string. The guard's entries spell both fields out.
 */
const heroine = { by: 'heroine', as: '小雅' } as const;
const boss = { by: 'boss', as: '钱总' } as const;

export const lines = script('lv516_76_', {
  basket: { ...heroine, text: '钱总吃了\n返老还童果……\n整筐！' },
  plan: { ...heroine, text: '趁他还小，把带薪休假批了！' },
  tie: { ...boss, text: '领带勒紧，效率加两成！' },
  gown: { ...boss, text: '谁规定开会\n不能穿睡袍？' },
  meeting: { ...boss, text: '都看我！\n谁敢笑，扣三成！' },
  holiday: { ...boss, text: '我宣布，例会砍掉九成。' },
  megaphone: { ...boss, text: '喂！八楼那个，别打瞌睡！' },
  thermos: { ...boss, text: '天塌了？\n先喝口热水。' },
  rocket: { ...boss, text: '老板的椅子，就得带火箭！' },
  cloud: { ...boss, text: '原来这就叫云办公！' },
  roster: { ...boss, text: '今晚加班，明晚加加班！' },
  rod: { ...boss, text: '我没摸鱼，我在钓鱼。' },
  onlyPay: { ...boss, text: '只要带薪？行，带薪加班！' },
  onlyLeave: { ...boss, text: '只要休假？行，工资归我！' },
  granted: { ...boss, text: '带薪休假？画个圈，批了！' },
  lost: { by: 'guard', as: '老李', text: '小孩乱画的，按规定得扫走！' },
  won: { ...heroine, text: '果子还有吗？\n下回谈\n涨工资！' },
  neither: { by: 'guard', as: '老李', text: '不妖不仙，哪像老板？扫走！' },
  stranger: { by: 'guard', as: '老李', text: '不像照片，按规定得扫走！' },
});
