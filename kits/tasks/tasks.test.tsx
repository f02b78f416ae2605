/*
 * Plays the first scene of a task level with drags and taps, up to the answer to its first
 * question. Level supplies mostly empty data, and the scene holds two shadows, one clue and one
 * cover. The order of steps matters: the clue counts only once both portraits are placed, and the
 * question comes after it.
 */
import { Prop } from 'art/components';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindSystems } from 'kits/find/FindSystems';
import { LevelRoot } from 'kits/story/LevelRoot';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Question, Shadow, Task } from './Task';
import { TaskLevel } from './TaskLevel';

class Level extends TaskLevel {
  override words = { only: '我', answers: ['甲', '乙'], later: [], won: '', lost: ['', ''] } as const;
  /**
   * Neither ending is played: the test stops at the first question.
   */
  override wrongEnds = [[], []] as const;
  override tooSoon = [];
  override finds = { 1: { says: '一张纸' } };
}

test('clues can be found when everybody stands on his own shadow, and not before; then an answer can be carried to somebody', async () => {
  const level = await openScene(
    <LevelRoot name="tasks">
      <Level />
      <FindSystems scene="task0" />
      <Task no={0} titles={['纸']} cast={[{ no: 1, who: 'boss' }, { no: 2 }]} icons={<Prop of="page-facing-up" size={50} />}>
        <Shadow no={1} name="boss" who="boss" x={-200} y={-300} />
        <Shadow no={2} name="girl" x={200} y={-300} />
        <node name="clue_1" y={200} width={100} height={100}>
          <SpotCom />
        </node>
        <node name="cloth" y={380} width={100} height={100}>
          <Cover isLocked />
        </node>
        <node name="waiter" />
      </Task>
      <Question y={306} answersAt={-140}>
        <Prop of="page-facing-up" size={200} />
      </Question>
    </LevelRoot>,
    { player: 'quick', texts: { iconTitle: 'tasks', result: '完' } },
  );
  const state = (): readonly boolean[] => [level.sees('boss'), level.sees('girl'), level.at('clue_1').the(SpotCom).isFind];
  // Portrait 1 on shadow 2 must not count, so the clue stays out of reach too.
  await level.drag('touxiang_101', 'renying_2');
  await level.tap('clue_1');
  expect(state()).toEqual([false, false, false]);
  await level.drag('touxiang_101', 'renying_1');
  await level.tap('clue_1');
  expect([state(), level.texts.includes('拖人物到黑影上补全场景')]).toEqual([[true, false, false], true]);
  // What hides a clue shows who is still missing.
  const { x } = level.place('touxiang_102');
  await level.tap('cloth');
  // The portrait still in the bar shakes, and its changing x is how that is noticed.
  await level.until(() => level.place('touxiang_102').x !== x, { within: 1 });
  await level.run({ seconds: 1 });
  await level.drag('touxiang_102', 'renying_2');
  // Clues become tappable just before this text is set, so the next tap has to wait for it.
  await level.until(() => level.texts.includes('找出场景里5条线索'));
  await level.tap('clue_1');
  expect(state()).toEqual([true, true, true]);
  await level.until(() => level.texts.includes('一张纸'));
  await level.until('btn1', { within: 10 });
  await level.drag('btn1', 'boss');
  // A question with a single answer has no phone beside it, so it pops out once answered.
  await level.until(() => !level.sees('btn1'));
});
