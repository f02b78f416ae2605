/*
 * Binds the level's spoken texts to the hero or the boss and gathers them in scripts that the
 * sounds and reactions share.
 */
import { type Line, script, spokenBy } from 'kits/story/lines';

const hero = spokenBy('charmer');
const boss = spokenBy('boss');

/**
 * The keys from ceiling to helmet are the same as those of MOODS in uses.ts; remote and knife are
 * read there by the fatal uses.
 */
export const lines = script(
  '630_9_00',
  {
    ceiling: hero('它都下来了，我还没下班。'),
    plank: hero('木板老板，都是自己人。'),
    painting: hero('借您的脸，挡您的眼！'),
    floor: hero('公司的底，被我摸清了！'),
    tape: hero('胶带粘不住，您别留我！'),
    manq: hero('他替我加班，盒饭也省了。'),
    broom: hero('扫地出门，我自己来！'),
    helmet: hero('下班很危险，头盔要戴好！'),
    remote: boss('投影亮了？正好，开个会！'),
    knife: boss('优秀员工还在？奖你加个班！'),
  },
  0,
);
/** What he asks for, before and after. */
export const favours = script('630_9_favour', { small: boss('就一个小事……'), five: boss('就五分钟！') });
/** Nobody says this aloud. */
export const miaowed: Line = { text: '喵。', clip: '', seconds: 1 };
