/*
 * Plays the rhythm level from outside, by taps and touches, and checks the result panel, the
 * stored best score and the combo. Two helpers carry the long tests: play hits a number of notes,
 * and result waits for the end and reads the panel as text. The thumb tests stop after one note
 * and ask the generator for its combo.
 */
import { Label } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { Generate, Trigger } from './Generate';

/** Taps when something lies on the noodle: its own button, or another one. */
const play = async (level: Level, notes: number, button = (type: number) => type): Promise<void> => {
  // Only notes not yet judged count, so a second call goes on where the first one stopped.
  const coming = level
    .at('generator')
    .all(Trigger)
    .filter(({ state }) => state === 'NONE');
  for (const { node, keyType } of coming.slice(0, notes)) {
    await level.until(() => node.x < 10);
    await level.tap(`btns/${button(keyType)}`);
  }
};
const result = async (level: Level): Promise<Record<string, string>> => {
  await level.until('fanhui', { within: 20 });
  await level.run({ seconds: 1 });
  const value = (row: string) => level.at(`end/result/panel/${row}`).the(Label).text.trim();
  return Object.fromEntries(['maxVal', 'curVal', 'accuracy', 'perfect', 'combo', 'miss'].map((row) => [row, value(row)]));
};

test('who keeps time to the end gets everything, and then the guest has his say', async () => {
  const level = await openLevel('327_4', { player: 'quick' });
  await play(level, 120);
  expect(await result(level)).toEqual({ maxVal: '1800', curVal: '1800', accuracy: '100%', perfect: '120', combo: '120', miss: '0' });
  expect(level.sees('by')).toBe(true);
  await level.run({ seconds: 2 });
  await level.tap('x');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('ten errors end the song; one may begin anew, or go on all the same', async () => {
  const level = await openLevel('327_4', { player: 'quick' });
  await play(level, 2);
  // Always a wrong button: type 0 gets 1, and type 2 wraps round to 0.
  await play(level, 1, (type) => (type + 1) % 3);
  // Nothing lies there now: this costs nothing.
  await level.tap('btns/0');
  // Two hits at 15 points make 30, as 120 of them make 1800 above. The wrong button and nine
  // misses are the ten errors; 2 of 12 is 16.7, shown as 16%.
  expect(await result(level)).toEqual({ maxVal: '30', curVal: '30', accuracy: '16%', perfect: '2', combo: '2', miss: '9' });
  await level.tap('fanhui');
  await level.run({ seconds: 1 });
  expect([level.sees('guide'), level.stored['327_4_maxScore']]).toEqual([false, '30']);
  await level.until('x', { within: 20 });
  await level.tap('x');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('two thumbs: one lies on its button while the other one plays', async () => {
  const level = await openLevel('327_4', { player: 'quick' });
  await level.run({ seconds: 1 });
  const thumb = await level.touch('btns/2');
  await play(level, 1);
  await thumb.lift();
  expect(level.at('generator').the(Generate).combo).toBe(1);
});

test('a thumb that rolls off its button while it lifts has played the note', async () => {
  const level = await openLevel('327_4', { player: 'quick' });
  const [first] = level.at('generator').all(Trigger);
  const thumb = await level.touch('btns/0');
  // Were there no note at all, the 0 would end this wait at once, and the combo below would fail
  // the test.
  await level.until(() => (first?.node.x ?? 0) < 10);
  // The finger lifts over btns/1, yet the note has to count for btns/0, where it went down. This
  // relies on the first note being of type 0.
  await thumb.moveTo('btns/1', { seconds: 0.05 });
  await thumb.lift();
  expect(level.at('generator').the(Generate).combo).toBe(1);
});
