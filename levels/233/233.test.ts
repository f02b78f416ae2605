/*
 * Plays the level through taps and drags and checks what is then seen, heard and read. The helpers
 * bundle moves that the tests share and keep to one order: air and current, then the bath, then
 * the wax. The pauses give the tweens and speech from controller.ts time to finish.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const give = async (level: Level, ...things: readonly string[]): Promise<void> => {
  for (const thing of things) await level.drag(thing, 'role');
};
const strengthen = async (level: Level): Promise<void> => give(level, 'battery', 'pump');
/**
 * Needs strengthen first, or the shower refuses him. The four seconds cover the way in, his words
 * and the ride home.
 */
const bathe = async (level: Level): Promise<void> => {
  await level.drag('role', 'rect_3');
  await level.run({ seconds: 4 });
};
const open = async (level: Level, ...covers: readonly string[]): Promise<void> => {
  for (const cover of covers) await level.tap(cover);
  await level.run({ seconds: 0.6 });
};

test('ten things make him shine', async () => {
  const level = await openLevel('233');
  await strengthen(level);
  await bathe(level);
  await open(level, 'touchNode_4', 'touchNode_5', 'touchNode_7');
  await give(level, 'wax', 'paint', 'bowTie', 'grille', 'scissors', 'hubcaps', 'rag');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// Each thing taken adds ten: the battery makes 10 while grille, rag and bath are refused. Pump and
// bath then lead to 30, and the wax to 40.
test('nothing else before air and current, and no wax before the bath', async () => {
  const level = await openLevel('233');
  await open(level, 'touchNode_5');
  await give(level, 'grille', 'battery', 'rag');
  await level.drag('role', 'rect_3');
  await level.run({ seconds: 1 });
  expect([
    level.sounds.includes(lines.weak.clip),
    level.sees('role/bodywork/teeth'),
    level.sees('role/bodywork/e_3'),
    level.texts.includes('魅力值：10'),
  ]).toEqual([true, false, false, true]);
  await give(level, 'pump', 'wax');
  await level.run({ seconds: 1 });
  expect(level.sounds).toContain(lines.dirty.clip);
  await bathe(level);
  await give(level, 'wax');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('魅力值：40');
});

// Eight things come before the bath, which is the ninth, so the wax given in the water is the
// winning tenth.
test('waxed below the shower, as the last thing, he comes home before he drives off', async () => {
  const level = await openLevel('233', { player: 'quick' });
  await open(level, 'touchNode_4', 'touchNode_5', 'touchNode_7');
  await strengthen(level);
  await give(level, 'paint', 'bowTie', 'grille', 'scissors', 'hubcaps', 'rag');
  await level.drag('role', 'rect_3');
  await give(level, 'wax');
  await level.until(() => !level.sees('water'));
  await level.run({ seconds: 0.5 });
  // The ride home from x 214 takes 0.6 seconds, so after 0.5 he must be left of the middle. Had he
  // driven off at once, he would be heading for x 700.
  expect(level.at('role').x).toBeLessThan(0);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('it rains only as long as he is below the shower', async () => {
  const level = await openLevel('233');
  await strengthen(level);
  const finger = await level.touch('role');
  await finger.moveTo('rect_3');
  expect(level.sees('water')).toBe(true);
  // Not behind him.
  expect(level.at('water').zIndex).toBeGreaterThan(level.at('role').zIndex);
  await finger.moveTo({ x: 300, y: 900 });
  await finger.lift();
  await level.run({ seconds: 1 });
  expect(level.sees('water')).toBe(false);
});

test('what is brought to the shower shows that it is for him', async () => {
  const level = await openLevel('233');
  await strengthen(level);
  await level.run({ seconds: 3 });
  // Counted, not just looked for, as the beckoning shower plays the same bubble by itself.
  const before = level.sounds.filter((sound) => sound === 'lv511_10_bubble').length;
  await level.drag('role', 'legs');
  await level.run({ seconds: 1 });
  expect(level.sounds).not.toContain(lines.dirty.clip);
  await level.drag('rag', 'rect_3');
  await level.run({ seconds: 0.5 });
  expect(level.sounds.filter((sound) => sound === 'lv511_10_bubble').length).toBe(before + 1);
});

// Let go over the battery he goes back, and after BACK seconds the battery is brought to his neck,
// which makes 10.
test('whoever carries him to a thing has it brought to him', async () => {
  const level = await openLevel('233');
  await level.drag('role', 'battery');
  await level.run({ seconds: 3 });
  expect(level.texts).toContain('魅力值：10');
});

test('whoever carries him to what is shut opens it, and washed he may bathe again', async () => {
  const level = await openLevel('233');
  await strengthen(level);
  await bathe(level);
  // His dragging is off after the bath, so this pull ends in touchCancel, where leads counts the
  // cover under the finger as tapped.
  await level.drag('role', 'touchNode_7');
  await level.run({ seconds: 1 });
  expect(level.sees('chuanglian-2')).toBe(true);
  await level.drag('role', 'rect_3');
  await level.run({ seconds: 1 });
  expect(level.sees('water')).toBe(true);
  await level.run({ seconds: 4 });
  // A second bath does not pass through onRecord, so the charm stays at 30.
  expect([level.sees('water'), level.texts.includes('魅力值：30')]).toEqual([false, true]);
});

test('what is shut shows itself as long as it is, and the shower as soon as he may bathe', async () => {
  const level = await openLevel('233');
  const invites = (): boolean => level.sounds.includes('lv511_10_bubble');
  const moves = (cover: string) => (): boolean => level.at(cover).scaleX > 1.01;
  await level.until(moves('touchNode_5'), { within: 25 });
  await level.run({ seconds: 20 });
  expect(invites()).toBe(false);
  await strengthen(level);
  await level.until(invites, { within: 25 });
  await open(level, 'touchNode_5');
  let isMoved = false;
  // Looked at every tenth of a second for 25 seconds, since a single look could fall between two
  // movements.
  for (let i = 0; i < 250; i++) {
    await level.run({ seconds: 0.1 });
    isMoved ||= moves('touchNode_5')();
  }
  expect([isMoved, level.sees('touchNode_5/corner')]).toEqual([false, false]);
});
