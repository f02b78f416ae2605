/*
 * Plays level 619 as a guard would: for each visitor the file is read, the five spots are tapped
 * and a verdict is given, until the level has a result. `inspect` stops where the buttons have
 * appeared, and `play` then taps one and goes on to the next verdict. The last test follows the
 * guiding hand instead.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const [PASS, EXPEL] = [0, 1];
/** Where else than in its circle something is found. */
const SEEN: Readonly<Record<string, string>> = { '0/spot_1': '0/spot_1_rest1', '2/spot_4': '2/spot_4_rest1' };

const inspect = async (level: Level, no: number): Promise<void> => {
  await level.until(() => level.sees('file'), { within: 15 });
  await level.run({ seconds: 1 });
  await level.tap('file');
  await level.run({ seconds: 1 });
  await level.tap('filePopup/panel/close');
  await level.run({ seconds: 1 });
  // Only a visitor with glasses has this node. The tap that takes them off must not count as
  // finding the third spot as well.
  if (level.find(`roles/${no}/mojing`)) {
    await level.tap(`roles/${no}/mojing`);
    expect(level.sees(`roles/${no}/spot_3/ring`)).toBe(false);
  }
  await level.run({ seconds: 1 });
  for (const k of [1, 2, 3, 4, 5]) {
    const spot = `${no}/spot_${k}`;
    await level.tap(`roles/${SEEN[spot] ?? spot}`);
    await level.run({ seconds: 1.5 });
  }
  await level.until('btn/1', { within: 20 });
};
const play = async (verdicts: readonly number[], player: Pace = 'usual') => {
  const level = await openLevel('619', { player });
  for (const [no, verdict] of verdicts.entries()) {
    await inspect(level, no);
    await level.tap(`btn/${verdict}`);
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test.each<Pace>(['usual', 'quick'])('a %s guard finds out who is a panda', async (player) => {
  expect(await play([EXPEL, EXPEL, PASS], player)).toBe('won');
});
// Each list ends with its first wrong verdict, because the level is lost there: the first two
// visitors have to be expelled, the third let in.
test.each([[[PASS]], [[EXPEL, PASS]], [[EXPEL, EXPEL, EXPEL]]])('verdicts %j lose', async (verdicts) => {
  expect(await play(verdicts, 'quick')).toBe('lost');
});

test('the hand taps his zip, and what is left to be found is ringed now and then', async () => {
  const level = await openLevel('619');
  await level.until(() => level.sees('file'), { within: 15 });
  await level.tap('file');
  await level.run({ seconds: 1 });
  await level.tap('filePopup/panel/close');
  await level.run({ seconds: 1 });
  await level.tap(level.at('guidehand').toWorld());
  expect(level.sees('roles/0/spot_2/ring')).toBe(true);
  // The hand has found spot 2 already, so after these three only spot 5 is left to be shown.
  for (const k of [1, 3, 4]) {
    await level.run({ seconds: 1.5 });
    await level.tap(`roles/0/spot_${k}`);
  }
  await level.until(() => level.sees('roles/0/spot_5/trace'), { within: 9 });
});
