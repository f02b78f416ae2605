import { Figure } from 'art/components';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { deliveries, type Taker } from './parcels';

/** Who stands below each parcel when it comes down. */
const RIGHT = deliveries.map((one) => one.for[0] as Taker);

const receive = async (takers: readonly Taker[], { doubles = true, waits = (_: Level): boolean => true } = {}): Promise<Level> => {
  const level = await openLevel('750_5');
  for (const [i, who] of takers.entries()) {
    const { box, what } = deliveries[i] as (typeof deliveries)[number];
    await level.until(() => level.at(`camp/${box}`).active, { within: 15 });
    if (Math.sign(level.at(who).x) !== Math.sign(level.at(`camp/${box}`).x)) await level.tap('field');
    if (what === 'noodles') await level.until(() => waits(level), { within: 15 });
    if (what === 'noodles' && doubles) await level.tap('flower');
    await level.until(() => !level.at(`camp/${box}`).active, { within: 15 });
  }
  await level.until(() => level.result, { within: 40 });
  return level;
};

test.each([
  ['two bowls of one', () => true],
  ['one more when somebody has the first', (level: Level) => !level.at('camp/box1').active],
  ['one more when the other one cries for it', (level: Level) => level.at('nvren/mother').the(Figure).mood === 'crying'],
])('to each her own, and %s: a good night on the mountain', async (_, waits) => {
  expect((await receive(RIGHT, { waits })).result).toBe('won');
});

test.each([
  ['one bowl is not enough for two', RIGHT, { doubles: false }],
  ['who gets the quilt of somebody else has no quilt', RIGHT.with(4, 'xiaohai'), {}],
])('%s', async (_, takers, how) => {
  expect((await receive(takers, how)).result).toBe('lost');
});

test('she lies awake if only she has to do without', async () => {
  const moods = async (takers: readonly Taker[]) => {
    const level = await receive(takers);
    return ['girl', 'mother'].map((who) => level.at(`mapFail/${who}`).the(Figure).mood);
  };
  expect(await moods(RIGHT.with(5, 'nvren'))).toEqual(['sad', 'asleep']);
  expect(await moods(RIGHT.with(4, 'xiaohai'))).toEqual(['asleep', 'asleep']);
});

test('after a parcel that went astray she misses it, and the next one can be caught', async () => {
  const level = await openLevel('750_5');
  await level.until(() => level.sees('xiaohai/tent'), { within: 40 });
  expect(level.at('nvren/mother').the(Figure).mood).toBe('sad');
});

test('the hand asks for a tap only while that helps', async () => {
  const level = await openLevel('750_5');
  const seen: boolean[] = [];
  for (const _ of ['armchair', 'tent', 'wok']) {
    await level.until(() => level.at('camp/box1').active, { within: 15 });
    await level.run({ seconds: 1 });
    seen.push(level.sees('gudie'));
    await level.until(() => !level.at('camp/box1').active, { within: 15 });
  }
  expect(seen).toEqual([true, false, true]);
});

test('whoever sets out for a parcel in the last moment still gets it', async () => {
  const level = await openLevel('750_5');
  const box = level.at('camp/box1');
  // The finger takes a moment, and she is still on her way when it is down.
  await level.until(() => box.active && box.y < -65, { within: 15 });
  await level.tap('field');
  await level.until(() => level.sees('nvren/armchair'), { within: 2 });
});

test('money is no use before it is needed, and whoever touches its tree stays where he is', async () => {
  const level = await openLevel('750_5');
  const { x } = level.at('xiaohai');
  await level.tap('flower');
  await level.run({ seconds: 1 });
  expect(level.at('xiaohai').x).toBe(x);
});

test('whoever changes places for the only bowl sees the money tree stir', async () => {
  const level = await openLevel('750_5');
  await level.until(() => level.sees('flower/eager') && level.at('camp/box1').active, { within: 90 });
  await level.run({ seconds: 1 });
  const { scaleX } = level.at('flower');
  await level.tap('field');
  await level.until(() => level.at('flower').scaleX !== scaleX, { within: 0.5 });
});

test.each([
  ['camp/box1', 'nvren/mother'],
  ['nvren/mother', 'camp/box1'],
])('whoever pulls %s to %s, one below the other, leaves them together', async (from, to) => {
  const level = await openLevel('750_5');
  await level.until(() => level.at('camp/box1').active, { within: 15 });
  await level.tap('field');
  await level.run({ seconds: 0.5 });
  await level.drag(level.place(from), level.place(to), { seconds: 0.05 });
  await level.until(() => level.sees('nvren/armchair'), { within: 8 });
});
