/*
 * Plays the level by taps and drags, as a player would, and checks both endings and a few single
 * touches. A list of moves is worked off in one office, then the door is opened to reach the next.
 * Two offices are the same for several tests, so a shared helper plays them and hands over the
 * level with the third still to do. Every step is awaited, because later moves count on what
 * earlier ones have changed.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * A plain string is a tap or a drag onto the usual target; a pair names a target of its own.
 */
type Move = string | readonly [thing: string, onto: string];

/** Goes through an office: a "!" is a tap. */
const dress = async (level: Level, office: string, moves: readonly Move[]): Promise<void> => {
  // The role is seen only once its office has come up, which may take a while after a door; moves
  // made sooner would find nothing to touch.
  await level.until(() => level.sees(`${office}/stand/role`), { within: 20 });
  for (const move of moves) {
    // 'wsz' in office1 becomes a drag from office1/wsz to office1/rect, while ['chuizi', 'gc'] in
    // office2 goes from office2/chuizi to office2/gc.
    const [thing, onto] = typeof move === 'string' ? [move, 'rect'] : move;
    // The mark is cut off before the path is built: 'xiezi1!' taps office1/xiezi1. For a tap the
    // target is ignored.
    if (thing.endsWith('!')) await level.tap(`${office}/${thing.slice(0, -1)}`);
    else await level.drag(`${office}/${thing}`, `${office}/${onto}`);
    // Leaves a second for the reaction to one move before the next begins.
    await level.run({ seconds: 1 });
  }
};
const open = async (level: Level): Promise<void> => {
  await level.run({ seconds: 2 });
  await level.tap('opendoorBtn');
};
/**
 * Stops right after the second door is opened, so a test that doesn't go on with dress must wait
 * for office3 itself.
 */
const inOrchard = async (): Promise<Level> => {
  const level = await openLevel('516_30');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await dress(level, 'office1', ['xiezi1!', 'wsz', 'tuoba', 'falao']);
  await open(level);
  await dress(level, 'office2', ['maozi1', ['chuizi', 'gc'], 'guanfu', 'hua!', 'mianju', 'fulu']);
  await open(level);
  return level;
};

test('three gods look busy, and only the emperor has not clocked in', async () => {
  const level = await inOrchard();
  await dress(level, 'office3', ['guaizhang1', 'maozi', 'hongzuan', 'baiqunzi1', 'zhuaiz1']);
  await open(level);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('party')]).toEqual(['won', true]);
});

// The same five moves as in the winning test, and then the saddle. The door is not opened here:
// the result has to come from the saddle alone.
test('nobody calls the Monkey King a stable boy, however well dressed', async () => {
  const level = await inOrchard();
  await dress(level, 'office3', ['guaizhang1', 'maozi', 'hongzuan', 'baiqunzi1', 'zhuaiz1', 'shizijia']);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('ruins')]).toEqual(['lost', true]);
});

// Drops the saddle on a bare point instead of a node, and expects it to be still in sight two
// seconds later.
test('whoever puts the saddle down beside her has not given it to her', async () => {
  const level = await inOrchard();
  await level.until(() => level.sees('office3/stand/role'), { within: 20 });
  await level.run({ seconds: 3 });
  await level.drag('office3/shizijia', { x: 693, y: 427 });
  await level.run({ seconds: 2 });
  expect(level.sees('office3/shizijia')).toBe(true);
});

// The drag runs the other way round, from the figure's target area to the thing, and must have the
// same effect within three seconds.
test('whoever pulls a god to his armour has it brought', async () => {
  const level = await openLevel('516_30');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await dress(level, 'office1', ['xiezi1!']);
  await level.run({ seconds: 2 });
  await level.drag(level.place('office1/rect'), 'office1/wsz');
  await level.until(() => level.sees('office1/stand/role/armour'), { within: 3 });
});

test('a touch on the sky of the first picture opens no card behind it', async () => {
  const level = await openLevel('516_30');
  await level.run({ seconds: 4 });
  await level.tap(level.place('doormessage'));
  await level.run({ seconds: 1 });
  expect(level.sees('showmessage')).toBe(false);
});

// Counts before and after the tap, because thunder may have sounded while he was being dressed.
// Only a difference of exactly one passes.
test('whoever taps the drum hears it', async () => {
  const level = await openLevel('516_30');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await dress(level, 'office1', ['xiezi1!', 'wsz', 'tuoba', 'falao']);
  await level.run({ seconds: 4 });
  const thunders = () => level.sounds.filter((one) => one === 'lv516_30_thunder').length;
  const before = thunders();
  await level.tap('role/drum');
  expect(thunders()).toBe(before + 1);
});
