/*
 * Plays the level through from the outside and checks how it ends. `carry` starts a run with the
 * best choices, and a test overrides just what it wants to differ. A loss can have two reasons,
 * weight or clothes, and the result is the same for both, so the tests tell them apart by the
 * voice that was played.
 */
import { Figure } from 'art/components';
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const LIGHT = ['huluob', 'sucai', 'chegnzi'];
/**
 * One side for each gate before the last; the tests add the last choice themselves.
 */
const BEST = ['left', 'right', 'right', 'left'] as const;

const carry = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('651_8');
  await level.until(() => level.texts.includes('按住轿子，左右拖'), { within: 30 });
  // The `null` stands for the last gate, where he takes neither side. `plan` is spread last, so
  // its `gates` replace the whole list and have to repeat `BEST`.
  await drive(level, { catches: LIGHT, gates: [...BEST, null], until: () => level.result, within: 200, ...plan });
  return level;
};

test('an emperor who walks is light enough for the bridge', async () => {
  const level = await carry({});
  expect(level.texts).toContain('71斤');
  expect(level.result).toBe('won');
});

test('whatever he catches meanwhile, the girl beside the new clothes warns of them', async () => {
  const level = await openLevel('651_8');
  const [girl, grandpa] = ['xiaoman', 'laoqian'].map((who) => level.at(who).all(Figure)[0] as Figure) as [Figure, Figure];
  level.root.the(LevelCtrl_CounterRunner).poslist = [0];
  // Else those at the chair are nearer than she is.
  grandpa.heeds = false;
  // A set keeps a face once, however often it is seen, so the single entry expected below means
  // that she wore no other while she was there.
  const faces = new Set<string>();
  await level.touch('map/role');
  await level.until(
    () => {
      // She has a face even while hidden, and that one must not count.
      if (girl.node.isActiveInTree) faces.add(girl.face);
      return level.result;
    },
    { within: 200 },
  );
  expect([...faces]).toEqual(['bored']);
});

test('whoever takes the new clothes loses, and not for his weight', async () => {
  const level = await carry({ gates: [...BEST, 'left'] });
  const [isKnown, isHeavy] = [lines.classmate, lines.tooMuch].map(({ clip }) => level.sounds.includes(clip));
  expect([level.result, isKnown, isHeavy]).toEqual(['lost', true, false]);
});

test('whoever never touches the chair comes to the bridge with all of it', async () => {
  const level = await openLevel('651_8');
  await level.until(() => level.result, { within: 200 });
  expect([level.result, level.sounds.includes(lines.tooMuch.clip), level.sounds.includes(lines.classmate.clip)]).toEqual(['lost', true, false]);
});
