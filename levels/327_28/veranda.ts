import { tween } from 'engine';
import type { Line } from 'kits/story/lines';
import type { lv327_28_LevelCtrl as Level } from './controller';
import { lines } from './lines';

const ROLE = 'task_2/role';

/** A clue goes to its place in the row at the bottom. */
const collect = async (level: Level, i: number): Promise<void> => {
  const [spot, clue] = [level.find(`spot_${i}`), level.find(`bottom_bar/${i}/clue`)];
  const home = { x: clue.x, y: clue.y, scale: clue.scale };
  Object.assign(clue, clue.parent?.toLocal(spot.toWorld()), { active: true, scale: home.scale * 1.3 });
  spot.active = false;
  void tween(clue).to(0.5, home, 'backOut').done;
  await level.perform([{ who: 'me', mood: i % 2 ? 'shocked' : 'smug', strikes: i % 2 ? 'point' : 'think', says: lines.task_2_spot[i] }]);
};

/** Whoever reaches for what he holds out, or for him, hears the question again, and sees the answers. */
const answer = async (level: Level, question: Line, answers: string[]): Promise<number> => {
  const stop = level.onTap(ROLE, () =>
    level.perform([...['btns/0', 'btns/1'].map((who) => ({ who, clip: 'jump', meanwhile: true })), { who: ROLE, says: question }]),
  );
  const choice = await level.choose('btns', answers);
  stop();
  return choice;
};

/** Whoever is so polite has a wish; one only has to find out which. */
export const task_2 = async (level: Level): Promise<void> => {
  level.task('先看纸条，再找五条线索');
  void level.perform({ who: 'me', mood: 'puzzled', says: lines.task_2_start });
  await level.readNote('task_2/item_rule', 2);
  level.find('bottom_bar').active = true;
  void level.tapped('overalls').then(() =>
    level.perform([
      { who: 'overalls', shown: false, sound: '300_ef_cloth' },
      { who: ROLE, look: 'suit', clip: 'jelly' },
      { who: 'spot_0', shown: true },
    ]),
  );
  void level.tapped('task_2/bucket').then(() =>
    level.perform([
      { who: 'task_2/bucket', look: 'plant', how: 'jelly' },
      { who: ROLE, mood: 'shy', strikes: 'hide', meanwhile: true },
      { who: 'spot_1', shown: true },
    ]),
  );
  // Wider he would be in the way of what she says.
  const man = { who: ROLE, clip: 'jump' } as const;
  // Neither he nor his plant has a rim, and what has come to light wants another tap.
  level.beckon({ overalls: man, spot_0: man, spot_1: { who: 'task_2/bucket', clip: 'jelly' } });
  await Promise.all(
    lines.task_2_spot.map(async (_, i) => {
      await level.tapped(`spot_${i}`);
      level.sound('300_ef_findSpot');
      level.stir('right', `spot_${i}`);
      await collect(level, i);
    }),
  );
  level.find('bottom_bar').active = false;
  level.task('想想守则，再回答前辈');

  await level.perform({ who: ROLE, mood: 'happy', pose: 'receive', hold: { L: 'bucket' }, says: lines.task_2_select_1_start });
  if ((await answer(level, lines.task_2_select_1_start, ['好，给我', '手上有油'])) === 0)
    await level.gameOver(ROLE, lines.takesBucket, [
      { who: ROLE, hold: null, meanwhile: true },
      { who: 'me', hold: { R: 'bucket' }, meanwhile: true },
    ]);
  await level.perform([
    { who: ROLE, mood: 'sad', hold: null, pose: 'slouch', meanwhile: true },
    { who: 'me', mood: 'cheeky', strikes: 'wave', says: lines.greasy },
    { who: ROLE, mood: 'smug', pose: 'wave', says: lines.task_2_select_2_start },
  ]);
  if ((await answer(level, lines.task_2_select_2_start, ['您喂得真好', '快去快回'])) === 1) await level.gameOver(ROLE, lines.leaves);
  await level.perform([
    { who: 'me', mood: 'love', strikes: 'cheer', says: lines.praise },
    { who: ROLE, mood: 'shy', pose: 'proud', says: lines.flattered },
  ]);
};
