/*
 * Plays the third hour up to the choice of an ending: the rules are read, cap and rucksack come
 * off, then the first of three answers decides. It returns only the ending's name.
 */
import type { Reaction } from 'kits/story/cues';
import type { guanqia_lv610 } from './controller';
import { lines } from './lines';

export type End = 'flag' | 'ears' | 'claws' | 'paper';

const MAN = 'bg3/duizhang/man';
/** Whatever he is told about himself, he has an excuse. */
const uncover = async (level: guanqia_lv610, what: string, shows: Reaction): Promise<void> => {
  await level.takenAway(what, 'bg3/road');
  level.find(what).active = false;
  // Nobody has to hear him out.
  void level.perform(shows);
};

/** The third hour: whatever he asks for is wrong, and two things help. */
export const flee = async (level: guanqia_lv610): Promise<End> => {
  void level.perform([
    { who: 'bg3/duizhang', to: { x: -216 }, seconds: 1, meanwhile: true },
    { who: 'xio', to: { x: 190 }, seconds: 1 },
  ]);
  await level.readRules(3);
  // Cap and rucksack may go in either order, even while he speaks. The items wait for both and for
  // his line, but not for the excuses, which uncover leaves running.
  await Promise.all([
    level.say(MAN, lines.help),
    uncover(level, `${MAN}/maozi`, [
      { who: MAN, adds: ['bearEars'], wears: { hair: 'short' }, mood: 'shy', clip: 'jelly', sound: 'pipei', meanwhile: true },
      { who: MAN, says: lines.swollen },
    ]),
    uncover(level, 'bg3/duizhang/pack/beibao', [
      { who: 'bg3/duizhang/tail', clip: 'popIn', sound: 'pipei', meanwhile: true },
      { who: MAN, mood: 'crying', says: lines.free },
    ]),
  ]);
  level.find('items').active = true;
  // The first to settle wins; race ignores the others without stopping them. Choice 0 gives claws,
  // 1 gives paper.
  return Promise.race<End>([
    level.dropped('qinag', MAN, { refusedBy: ['bg3/boy', 'xio'].map((who) => level.find(who)) }).then(() => 'flag'),
    level.dropped('hulierduo', 'bg3/boy', { refusedBy: [MAN, 'xio'].map((who) => level.find(who)) }).then(() => 'ears'),
    level.choose('button', ['救', '不救']).then((which) => (which ? 'paper' : 'claws')),
  ]);
};
