/*
 * Plays the level by drags, taps and waiting, and reads the outcome from the hearts, the result
 * and what can be seen. The helper open gets past the start and bring moves one costume; a test
 * that needs another moment or direction drags or taps by itself.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const open = async (player: Pace = 'usual'): Promise<Level> => {
  const level = await openLevel('750_9', { player });
  // passBy keeps the input closed for 1.2 seconds; after 1.5 the line is at rest.
  await level.run({ seconds: 1.5 });
  return level;
};
const bring = (level: Level, i: number, to = 'putPos') => level.drag(`cell${i}/hanging/${i}`, to);

test.each<Pace>(['usual', 'slow'])('a %s player brings her back seven times', async (player) => {
  const level = await open(player);
  await bring(level, 1);
  // Half of her beside the photo is near enough, and a finger that slips along the line first still takes her down.
  const { x, y } = level.place('putPos');
  const hung = level.place('cell0/hanging/0');
  await level.drag('cell0/hanging/0', { x: x + 450, y }, { via: [{ x: hung.x - 40, y: hung.y }] });
  for (let i = 1; i < 7; i++) await bring(level, i);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('three hearts: for a wrong costume, and for whatever lands beside the photo', async () => {
  const level = await open();
  // Over the photo and back home is no wrong drop, and the tap below is none either.
  await level.drag('cell3/hanging/3', 'cell3', { via: ['putPos'] });
  await level.tap('cell0/hanging/0');
  expect(level.sees('heart2')).toBe(true);
  await bring(level, 3);
  await bring(level, 1, 'bloodLbl');
  await level.run({ seconds: 2 });
  // Hearts go from the highest number down: 3 - 1 = 2 for the costume, 3 - 2 = 1 for the drop
  // beside the photo.
  expect(['heart0', 'heart1', 'heart2'].filter((heart) => level.sees(heart))).toEqual(['heart0']);
  await bring(level, 4);
  // Whoever has the next one in hand already breaks no fourth heart.
  await bring(level, 3);
  await level.until(() => level.result);
  // The third mistake leaves out the step back to calm, so the faces stay shocked.
  expect([level.result, level.at('photo0/bj/girl').the(Figure).mood]).toEqual(['lost', 'shocked']);
});

test('a wrong costume that was reached for before the next photo is there costs no heart', async () => {
  const level = await open();
  await bring(level, 0);
  // complete holds the input closed for at least 3 seconds, so this costume counts as early and
  // its miss is forgiven.
  await level.drag(level.place('cell3/hanging/3'), level.place('putPos'));
  await level.run({ seconds: 6 });
  expect(level.sees('heart2')).toBe(true);
  // A finger's own touch takes the costume out of early again, so now the same mistake counts.
  await bring(level, 3);
  await level.run({ seconds: 2 });
  expect(level.sees('heart2')).toBe(false);
});

test.each(['putPos', 'photo0/bj/girl', 'photo0/bj/boy'])(
  'whoever pulls %s to her on the line has her brought, and a wrong one costs no heart',
  async (from) => {
    const level = await open();
    const pull = async (i: number): Promise<void> => {
      await level.drag(level.place(from), level.place(`cell${i}/hanging/${i}`));
      await level.run({ seconds: 2 });
    };
    await pull(1);
    expect([level.sees('cell0'), level.sees('heart2')]).toEqual([true, true]);
    await pull(0);
    // takeDown destroys the cell after 0.4 seconds, well within the 2 seconds of pull.
    expect([level.sees('cell0'), level.sees('heart2')]).toEqual([false, true]);
  },
);

test('whoever only taps one of her sees the hand again', async () => {
  const level = await open();
  await level.run({ seconds: 1 });
  // mapIdx is still 0, and only then does a tap call showHow.
  await level.tap('cell4/hanging/4');
  await level.run({ seconds: 0.5 });
  expect(level.sees('guidehand')).toBe(true);
});

test('a tap while the line still goes by pulls nothing along', async () => {
  // Without the wait in open, the tap falls into the 1.2 seconds of passBy.
  const level = await openLevel('750_9');
  const { x } = level.at('content');
  await level.tap(level.place('cell4'));
  await level.run({ seconds: 3 });
  expect(level.at('content').x).toBeCloseTo(x);
});
