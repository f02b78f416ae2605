/*
 * Runs the third task, which is won once the pass in 'gold' lands on the man behind the curtain.
 * The scissors, the safe door and the curtain each start a chain that nobody awaits, so the player
 * may take them in different orders. The chains meet only in isOpen, isOver and showNext, while
 * the main line waits for that one drop.
 */
import { Draggable } from 'kits/drag/Draggable';
import { RuleBook } from 'kits/rules/RuleBook';
import type { lv327_28_LevelCtrl as Level } from './controller';
import { lines } from './lines';

const ROLE = 'task_3/role';

/** There is a door behind the curtain, and somebody before it. */
export const task_3 = async (level: Level): Promise<void> => {
  let [isOpen, isOver] = [false, false];
  // Whoever looks behind the curtain first is asked for an answer, and hasn't read yet that there is none.
  let showNext = (): void => level.guide('scissors', { to: 'teddy' });
  level.task('帮小雅顺利下班');
  void level.perform({ who: 'me', mood: 'happy', says: lines.task_3_start });
  // The safe can be opened first, so the pass may be in hand early; it is refused until the
  // curtain is pulled.
  level.find('gold').the(Draggable).accepts = () => isOpen;
  level.onMiss('scissors', () => level.perform({ who: 'teddy', clip: 'tremble' }));
  level.needs('teddy', 'scissors', { who: 'teddy', clip: 'tremble' });
  void level.dropped('scissors').then(async () => {
    showNext = () => level.guide('teddy/item_rule');
    await level.perform([
      { who: 'teddy/seam', shown: false },
      { who: 'teddy', clip: 'jelly', sound: 'lv511_10_cut' },
      { who: 'teddy/item_rule', clip: 'popIn' },
    ]);
    await level.tapped('teddy/item_rule');
    level.find('teddy/item_rule').active = false;
    await level.find('rules').the(RuleBook).read(3);
    showNext = () => level.guide('task_3/curtain', { to: 'task_3/away' });
    // If the curtain was pulled while the page was being read, pointing at it would come too late.
    if (!isOpen) showNext();
  });
  void level.tapped('door').then(() =>
    level.perform([
      { who: 'door', look: 'empty', how: 'jelly', sound: '300_ef_open_cabinet' },
      { who: 'gold', clip: 'popIn' },
    ]),
  );
  // It only sways at a tap: the hand shows what comes next.
  const endTaps = level.onTap('task_3/curtain', () => showNext());
  level.find('task_3/curtain').onNext(
    'pulled',
    async () => {
      // Set before the speech, so the pass is already accepted while he is still talking.
      isOpen = true;
      endTaps();
      await level.perform([
        { who: 'shadow', shown: false, sound: '300_ef_curtain' },
        { who: 'antlers', shown: true },
        { who: 'task_3/curtain', to: { scaleX: 0.24, x: 304 }, seconds: 0.6, meanwhile: true },
        { who: 'me', mood: 'shocked', does: 'jump', meanwhile: true },
        { who: ROLE, says: lines.task_3_select_start },
      ]);
      // The pass may have landed during his speech; then the question must not come up over the
      // ending.
      if (isOver) return;
      // Whoever reaches for the present sees what is better.
      level.onTap(ROLE, () => level.perform({ who: level.find('gold').active ? 'gold' : 'door', clip: 'beat' }));
      const choice = await level.choose('btns', ['谢谢前辈', '您太客气了']);
      await level.gameOver(ROLE, lines.task_3_select[choice]);
    },
    level,
  );
  showNext();
  await level.dropped('gold');
  isOver = true;
  level.find('btns').active = false;
  level.decide('won');
  await level.perform([
    { who: 'me', mood: 'smug', meanwhile: true },
    { who: 'ribbon', shown: false },
    { who: 'pass', shown: true },
    { who: ROLE, look: 'free', clip: 'jelly', sound: '300_ef_findSpot' },
    { who: ROLE, says: lines.task_3_end },
  ]);
};
