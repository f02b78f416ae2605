/*
 * Plays level 316_5 as a player would, by taps, drags and waiting, and checks what is then seen.
 * The helpers follow the course of the level: clues on the left, clues on the right, then the
 * phone. Most waits are for a condition with a limit in seconds, so the same steps suit players of
 * different pace.
 */
import { type Level, lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

/**
 * Six of the ten clues are at this end; the suitcase has no number of its own and is tapped just
 * before sizes_6.
 */
const findRight = async (level: Level): Promise<void> => {
  await lookAtEnd(level, 'right');
  await tapAll(level, 'balm_9', 'shoes_8', 'key_10', 'cup_5', 'suitcase', 'sizes_6');
  // It is gone before a slow finger has come to its middle.
  await level.drag('cloth', level.place('stain'));
};
/** All ten clues, and then the phone by the bed. */
const findAll = async (level: Level): Promise<void> => {
  await tapAll(level, 'doll_1', 'ticket_2', 'photo_3');
  // Gives the photo a moment to open before the heart in it is tapped.
  await level.run({ seconds: 0.6 });
  await level.tap('heart_4');
  // The room's right end is visited only after the photo has closed.
  await level.until(() => !level.sees('album'), { within: 20 });
  await findRight(level);
};
/**
 * Waits for the phone's message, opens the contacts and stays until there is a result. An empty
 * name taps nobody and lets the time run out.
 */
const call = async (level: Level, who: string): Promise<void> => {
  await level.until(() => level.texts.includes('床头手机亮了！快让她停针！'), { within: 30 });
  await level.tap('phone');
  await level.until('contacts');
  await level.run({ seconds: 0.5 });
  if (who) await level.tap(who);
  await level.until(() => level.result, { within: 50 });
};

// Every pace must win, the slow one too.
test.each<Pace>(['usual', 'quick', 'slow'])('a %s player finds out who knits, and calls her', async (player) => {
  const level = await openLevel('316_5', { player });
  await findAll(level);
  await call(level, 'call2');
  expect(level.result).toBe('won');
});

// Two wrong contacts, and the empty name for calling nobody at all.
test.each(['call0', 'call1', ''])('who calls %s ends in the jumper', async (who) => {
  const level = await openLevel('316_5', { player: 'quick' });
  await findAll(level);
  await call(level, who);
  expect(level.result).toBe('lost');
});

test.each([0.4, 0.8])('an impatient second tap on the phone, %d s after the first, calls nobody', async (seconds) => {
  const level = await openLevel('316_5', { player: 'quick' });
  await findAll(level);
  await level.until(() => level.texts.includes('床头手机亮了！快让她停针！'), { within: 30 });
  // The place is taken beforehand, so the second tap lands on the same spot even though the
  // contacts have opened.
  const phone = level.place('phone');
  await level.tap(phone);
  await level.run({ seconds });
  await level.tap(phone);
  await level.run({ seconds: 1 });
  expect([level.sees('contacts'), level.sees('talk')]).toEqual([true, false]);
});

test('who rubs the pennant to and fro has wiped it, wherever the finger ends, and the room stays', async () => {
  const level = await openLevel('316_5');
  await lookAtEnd(level, 'right');
  const on = level.place('stain');
  const beside = { x: on.x + 300, y: on.y };
  // Crosses the stain twice and ends 300 beside it, so the place of release cannot be what counts.
  await level.drag('cloth', beside, { via: [on, beside, on], seconds: 1.2 });
  await level.until(() => level.texts.includes('冠军'));
  // A precision of -1 allows a difference of less than 5, so the room has not scrolled along with
  // the finger.
  expect(level.place('pennant_7').x).toBeCloseTo(on.x, -1);
});

// The finger is still down when the angle is read.
test('whoever rubs the stain with a bare finger sees the cloth wave', async () => {
  const level = await openLevel('316_5');
  await lookAtEnd(level, 'right');
  const { x, y } = level.place('stain');
  const finger = await level.touch('stain');
  await finger.moveTo({ x: x + 60, y }, { seconds: 0.2 });
  expect(level.at('cloth').angle).not.toBe(0);
});

// A drag onto the sleeper has to open the contacts just as a tap does.
test('the phone counts too when it is handed to her', async () => {
  const level = await openLevel('316_5', { player: 'quick' });
  await findAll(level);
  await level.until(() => level.texts.includes('床头手机亮了！快让她停针！'), { within: 30 });
  await level.drag('phone', 'sleeper');
  await level.until('contacts', { within: 2 });
});

test('in the photo the one below the heart counts as well as the heart, and nobody else closes it', async () => {
  const level = await openLevel('316_5');
  await level.tap('photo_3');
  await level.run({ seconds: 1 });
  const { x, y } = level.place('champion_4');
  // Somebody else in the photo, 250 to the left; the album must still be open a second later.
  await level.tap({ x: x - 250, y });
  await level.run({ seconds: 1 });
  expect(level.sees('album')).toBe(true);
  await level.tap('champion_4');
  await level.until(() => level.texts.includes('丸子'));
});

test('whoever has closed the photo too soon sees from the other end of the room that something is left there', async () => {
  const level = await openLevel('316_5');
  await tapAll(level, 'doll_1', 'ticket_2', 'photo_3');
  await level.run({ seconds: 1 });
  // Closes the photo while the heart is still unfound, leaving one clue at the left end.
  await level.tap('findbar');
  await findRight(level);
  await level.run({ seconds: 3 });
  // Remembered after everything on the right is done, so the shift of more than 30 that follows
  // comes without any touch.
  const { x } = level.at('picture');
  await level.until(() => level.at('picture').x > x + 30, { within: 8 });
});

// One second is the limit here, so the tap itself has to close the photo.
test('a tap on the bar closes the photo, as one anywhere else beside it does', async () => {
  const level = await openLevel('316_5');
  await level.tap('photo_3');
  await level.run({ seconds: 1 });
  await level.tap('findbar');
  await level.until(() => !level.sees('album'), { within: 1 });
});
